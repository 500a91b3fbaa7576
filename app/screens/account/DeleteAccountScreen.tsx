import { View } from "react-native";
import { InfoMessageCard } from "@/components/kit/InfoMessageCard";
import { Spinner } from "@/components/kit/Spinner";
import { NVLHeaderWrapper } from "@/components/nvl/header/NVLHeaderWrapper";
import { NVLButton } from "@/components/nvl/NVLButton";
import { goBack } from "@/navigation/ref";
import { InfoImageCard } from "@/screens/account/deletion/InfoImageCard";
import { useDeleteAccount } from "@/screens/account/deletion/useDeleteAccount";
import { pageStyles } from "@/screens/account/pageStyles";

const PICTURE = require("@/assets/images/DeleteAccount.svg");

export function DeleteAccountScreen() {
  const { isBusy, confirmDeletion } = useDeleteAccount();
  return (
    <NVLHeaderWrapper
      secondary
      titleTx="deleteAccountScreen.deleteAccount"
      leftIcon="caretLeft"
      onLeftPress={goBack}
      styleChildren={pageStyles.padded}
    >
      {isBusy ? (
        <Spinner />
      ) : (
        <>
          <InfoImageCard
            imageSource={PICTURE}
            titleTx="deleteAccountScreen.deleteAccountTitle"
            descriptionTx="deleteAccountScreen.deleteAccountDesc1"
          />
          <InfoMessageCard descriptionTx="deleteAccountScreen.deleteAccountInfo" />
          <View>
            <NVLButton
              tx="deleteAccountScreen.deleteAccountBtn"
              onPress={confirmDeletion}
              style={pageStyles.wide}
            />
            <NVLButton
              preset="ghost"
              tx="deleteAccountScreen.deleteAccountCancelBtn"
              onPress={goBack}
            />
          </View>
        </>
      )}
    </NVLHeaderWrapper>
  );
}
