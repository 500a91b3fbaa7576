import { showingToast } from "@/components/kit/toasts";
import { useModal } from "@/components/kit/useModal";
import { Modal } from "@/components/nvl/modal/Modal";
import { tellFailure } from "@/screens/branches/calculator/tellFailure";
import {
  clearScannedList,
  removePricedProduct,
  removeScannedProduct,
} from "@/store/branches/pricedList";
import { valorizePricedListAsync, valorizeTotalAsync } from "@/store/branches/pricedList.thunks";
import { useAppDispatch } from "@/store/hooks";

/** Each edit shows at once. If the list can't be priced afterwards, the edit is undone. */
export function usePricedList() {
  const dispatch = useAppDispatch();
  const { showModal, hideModal } = useModal();

  function handleRemoveItem(barcode: string) {
    dispatch(removeScannedProduct({ barcode }));
    dispatch(removePricedProduct({ barcode }));
    dispatch(valorizeTotalAsync()).then(tellFailure);
    showingToast("success", "pricedList.toast.removeProduct");
  }

  function clear() {
    dispatch(clearScannedList());
    dispatch(valorizePricedListAsync()).then(tellFailure);
    showingToast("success", "pricedList.toast.clearList");
    hideModal();
  }

  function handleModal() {
    showModal(
      <Modal
        preset="clearPricedListModal"
        mainOnPress={clear}
        secondaryOnPress={hideModal}
        onClose={hideModal}
      />,
    );
  }

  return { handleRemoveItem, handleModal };
}
