import { ListItem } from "@/components/base/ListItem";
import { NVLHeaderWrapper } from "@/components/nvl/header/NVLHeaderWrapper";
import { EcommerceBottomSheet } from "@/components/session/EcommerceBottomSheet";
import { EcommerceNavigationProvider } from "@/components/session/EcommerceNavigationProvider";
import { goBack } from "@/navigation/ref";
import { useEcommerce } from "@/store/session/useEcommerce";
import { spacing } from "@/theme/spacing";

export function ProfileScreen() {
  const { showModal } = useEcommerce();
  return (
    <EcommerceNavigationProvider>
      <NVLHeaderWrapper
        titleTx="profileScreen.header"
        leftIcon="caretLeft"
        onLeftPress={goBack}
        styleChildren={{ padding: spacing.medium }}
      >
        <ListItem
          tx="profileScreen.entries.ecommerceEmail"
          rightIcon="caretRight"
          bottomSeparator
          onPress={() => showModal("profile")}
        />
      </NVLHeaderWrapper>
      <EcommerceBottomSheet />
    </EcommerceNavigationProvider>
  );
}
