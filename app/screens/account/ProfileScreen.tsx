import { NVLHeaderWrapper } from "@/components/nvl/header/NVLHeaderWrapper";
import { NVLButton } from "@/components/nvl/NVLButton";
import { EcommerceBottomSheet } from "@/components/session/EcommerceBottomSheet";
import { EcommerceNavigationProvider } from "@/components/session/EcommerceNavigationProvider";
import { goBack } from "@/navigation/ref";
import { useEcommerce } from "@/store/session/useEcommerce";

export function ProfileScreen() {
  const { showModal } = useEcommerce();
  return (
    <EcommerceNavigationProvider>
      <NVLHeaderWrapper titleTx="profileScreen.header" leftIcon="caretLeft" onLeftPress={goBack}>
        <NVLButton
          preset="ghost"
          tx="profileScreen.entries.ecommerceEmail"
          onPress={() => showModal("profile")}
        />
      </NVLHeaderWrapper>
      <EcommerceBottomSheet />
    </EcommerceNavigationProvider>
  );
}
