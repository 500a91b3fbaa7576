import { Text } from "@/components/base/Text";
import { NVLButton } from "@/components/nvl/NVLButton";
import { useEcommerceNavigationContext } from "@/components/session/EcommerceNavigationProvider";
import { SheetPage } from "@/components/session/SheetPage";
import { SheetPicture } from "@/components/session/SheetPicture";
import { sheetTexts } from "@/components/session/sheetTexts";
import { useEcommerce } from "@/store/session/useEcommerce";

export function EcommerceError() {
  const { reset } = useEcommerceNavigationContext();
  const { hideModal } = useEcommerce();

  async function handleCancel() {
    await hideModal();
    reset();
  }

  return (
    <SheetPage
      buttons={
        <>
          <NVLButton tx="ecommerce.error.retry" onPress={() => reset()} />
          <NVLButton preset="ghost" tx="ecommerce.error.cancel" onPress={handleCancel} />
        </>
      }
    >
      <SheetPicture source={require("@/assets/images/EmptyState.svg")} />
      <Text accessibilityRole="header" tx="ecommerce.error.title" style={sheetTexts.title} />
      <Text tx="emptyStateComponent.empty.content" style={sheetTexts.body} />
    </SheetPage>
  );
}
