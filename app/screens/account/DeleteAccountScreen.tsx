import { LayoutWithBottomButtons } from "@/components/account/LayoutWithBottomButtons";
import { InfoMessageCard } from "@/components/kit/InfoMessageCard";
import { Spinner } from "@/components/kit/Spinner";
import { NVLHeader } from "@/components/nvl/header/NVLHeader";
import type { NVLButtonProps } from "@/components/nvl/NVLButton";
import { goBack } from "@/routes/ref";
import { InfoImageCard } from "@/screens/account/deletion/InfoImageCard";
import { useDeleteAccount } from "@/screens/account/deletion/useDeleteAccount";
import { pageStyles } from "@/screens/account/pageStyles";

const PICTURE = require("@/assets/images/DeleteAccount.svg");

export function DeleteAccountScreen() {
  const { isBusy, confirmDeletion } = useDeleteAccount();
  const buttons: NVLButtonProps[] = [
    { tx: "deleteAccountScreen.deleteAccountBtn", onPress: confirmDeletion },
    { preset: "ghost", tx: "deleteAccountScreen.deleteAccountCancelBtn", onPress: goBack },
  ];
  return (
    <LayoutWithBottomButtons
      HeaderComponent={
        <NVLHeader
          secondary
          titleTx="deleteAccountScreen.deleteAccount"
          leftIcon="caretLeft"
          onLeftPress={goBack}
        />
      }
      bottomButtons={isBusy ? [] : buttons}
      contentWrapperStyle={pageStyles.padded}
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
        </>
      )}
    </LayoutWithBottomButtons>
  );
}
