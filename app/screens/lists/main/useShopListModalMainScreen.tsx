import { useModal } from "@/components/kit/useModal";
import { Modal } from "@/components/nvl/modal/Modal";
import { InputCreateShopListModal } from "@/screens/lists/main/InputCreateShopListModal";
import type { ShopListForm } from "@/screens/lists/main/useFormShopList";

type Preset = "createShopList" | "updateShopList" | "deleteShopList" | "deleteShopListNoAdmin";

/** The questions of the lists' screen. What was typed is there again, unless it was cancelled. */
export function useShopListModalMainScreen({ control, reset }: ShopListForm) {
  const { showModal, hideModal } = useModal();

  function cancel() {
    hideModal();
    reset();
  }

  /** The dialog is gone when `onConfirm` runs. */
  function handleModal(preset: Preset, onConfirm: () => void) {
    function mainOnPress() {
      hideModal();
      onConfirm();
    }
    const field = () => (
      <InputCreateShopListModal control={control} onSubmitEditing={mainOnPress} />
    );
    const isAboutName = preset === "createShopList" || preset === "updateShopList";
    showModal(
      <Modal
        preset={preset}
        isXVisible={false}
        ContentComponent={isAboutName ? field : undefined}
        mainOnPress={mainOnPress}
        secondaryOnPress={cancel}
      />,
      { onBackdropPress: cancel },
    );
  }

  return { handleModal };
}
