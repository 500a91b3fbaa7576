import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { onStoreFvlPress } from "@/components/home/cardApp";
import { Spinner } from "@/components/kit/Spinner";
import { MiNorvaleCard } from "@/components/nvl/cards/MiNorvaleCard";
import { NVLHeaderWrapper } from "@/components/nvl/header/NVLHeaderWrapper";
import { EcommerceBottomSheet } from "@/components/session/EcommerceBottomSheet";
import { EcommerceNavigationProvider } from "@/components/session/EcommerceNavigationProvider";
import { navigate } from "@/navigation/ref";
import { phoneOS } from "@/platform/device";
import { backToHome } from "@/screens/account/backToHome";
import { pageStyles } from "@/screens/account/pageStyles";
import { ProfileAction } from "@/screens/account/profile/ProfileAction";
import { ProfileField } from "@/screens/account/profile/ProfileField";
import { useProfile } from "@/screens/account/profile/useProfile";
import { closeSession } from "@/store/core/logOut.thunks";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { colors } from "@/theme/colors";
import { useBackAction } from "@/utils/useBackAction";

export function ProfileScreen() {
  const dispatch = useAppDispatch();
  const { user, fields, changeField } = useProfile();
  const avatarUrl = useAppSelector((state) => state.avatar.userAvatar?.av_filename);
  const isLoggingOut = useAppSelector((state) => state.auth.isLoggingOut);
  useBackAction(backToHome);

  return (
    <EcommerceNavigationProvider>
      <NVLHeaderWrapper
        profile
        user={user}
        avatarUrl={avatarUrl}
        onPressProfile={() => navigate("PhotoProfile")}
        titleTx="profileScreen.header"
        leftIcon="caretLeft"
        onLeftPress={backToHome}
        styleChildren={pageStyles.padded}
      >
        {fields.map((field) => (
          <ProfileField key={field.labelTx} {...field} onPress={changeField} />
        ))}
        <ProfileAction
          icon="leave"
          tx="menuScreen.closeSession"
          onPress={() => dispatch(closeSession({ isCounted: false }))}
        >
          {isLoggingOut && <Spinner inline size="small" />}
        </ProfileAction>
        <Text size="xxs" tx="profileScreen.message" />
        <MiNorvaleCard isAuth onButtonPress={onStoreFvlPress} />
        {phoneOS !== "android" && (
          <ProfileAction
            icon="delete_account"
            tx="deleteAccountScreen.deleteAccount"
            onPress={() => navigate("DeleteAccountScreen")}
          >
            <Icon icon="arrowCircle" size={24} color={colors.palette.blue100} />
          </ProfileAction>
        )}
      </NVLHeaderWrapper>
      <EcommerceBottomSheet />
    </EcommerceNavigationProvider>
  );
}
