import { EmptyState } from "@/components/base/EmptyState";
import { useEcommerceNavigationContext } from "@/components/session/EcommerceNavigationProvider";
import { SheetButton } from "@/components/session/SheetButton";
import { SheetPage } from "@/components/session/SheetPage";
import { useEcommerce } from "@/store/session/useEcommerce";

const picture = { width: 165, height: 165 };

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
          <SheetButton tx="ecommerce.error.retry" onPress={() => reset()} />
          <SheetButton preset="ghost" tx="ecommerce.error.cancel" onPress={handleCancel} />
        </>
      }
    >
      <EmptyState preset="empty" headingTx="ecommerce.error.title" imageStyle={picture} />
    </SheetPage>
  );
}
