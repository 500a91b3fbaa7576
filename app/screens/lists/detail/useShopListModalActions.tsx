import { useModal } from "@/components/kit/useModal";
import { ConfirmRemoval } from "@/screens/lists/ConfirmRemoval";
import { deleteAllItemsList } from "@/store/lists/items.thunks";
import { translate } from "@/texts/translate";

export function useShopListModalActions(listId: string) {
  const { showModal } = useModal();

  function handleDeleteList() {
    showModal(
      <ConfirmRemoval
        preset="clearShopList"
        removal={deleteAllItemsList(listId)}
        successText={translate("shopListScreen.successMessage")}
        failureText={translate("shopListScreen.errorCleanListToast")}
      />,
    );
  }

  return { handleDeleteList };
}
