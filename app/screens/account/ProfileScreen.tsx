import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { onStoreFvlPress } from "@/components/home/cardApp";
import { MiNorvaleCard } from "@/components/nvl/cards/MiNorvaleCard";
import { NVLHeaderWrapper } from "@/components/nvl/header/NVLHeaderWrapper";
import { EcommerceBottomSheet } from "@/components/session/EcommerceBottomSheet";
import { EcommerceNavigationProvider } from "@/components/session/EcommerceNavigationProvider";
import { phoneOS } from "@/platform/device";
import { navigate } from "@/routes/ref";
import { backToHome } from "@/screens/account/backToHome";
import { pageStyles } from "@/screens/account/pageStyles";
import { LogoutButton } from "@/screens/account/profile/LogoutButton";
import { ProfileAction } from "@/screens/account/profile/ProfileAction";
import { ProfileFieldsList } from "@/screens/account/profile/ProfileFieldsList";
import { useProfile } from "@/screens/account/profile/useProfile";
import { useUser } from "@/store/account/useUser";
import { colors } from "@/theme/colors";
import { useBackAction } from "@/utils/useBackAction";

export function ProfileScreen() {
  const { user, userAvatar } = useUser();
  const { getEntryText, handleOnPressLabel, handleOnDelete } = useProfile();
  useBackAction(backToHome);

  return (
    <EcommerceNavigationProvider>
      <NVLHeaderWrapper
        profile
        user={user}
        avatarUrl={userAvatar?.av_filename}
        onPressProfile={() => navigate("PhotoProfile")}
        titleTx="profileScreen.header"
        leftIcon="caretLeft"
        onLeftPress={backToHome}
        styleChildren={pageStyles.padded}
      >
        <ProfileFieldsList onFieldPress={handleOnPressLabel} getEntryText={getEntryText} />
        <LogoutButton />
        <Text size="xxs" tx="profileScreen.message" />
        <MiNorvaleCard isAuth onButtonPress={onStoreFvlPress} />
        {phoneOS !== "android" && (
          <ProfileAction
            icon="delete_account"
            tx="deleteAccountScreen.deleteAccount"
            onPress={handleOnDelete}
          >
            <Icon icon="arrowCircle" size={24} color={colors.palette.blue100} />
          </ProfileAction>
        )}
      </NVLHeaderWrapper>
      <EcommerceBottomSheet />
    </EcommerceNavigationProvider>
  );
}
