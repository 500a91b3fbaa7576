import { useModal } from "@/components/kit/useModal";
import { Modal } from "@/components/nvl/modal/Modal";
import { InputCreateShopListModal } from "@/screens/lists/main/InputCreateShopListModal";
import type { ShopListForm } from "@/screens/lists/main/useFormShopList";

type Preset = "createShopList" | "updateShopList" | "deleteShopList" | "deleteShopListNoAdmin";

export function useShopListModalMainScreen({ control, reset }: ShopListForm) {
  const { showModal, hideModal } = useModal();

  function cancel() {
    hideModal();
    reset();
  }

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
