import { showingToast } from "@/components/kit/toasts";
import { useAppDispatch } from "@/store/hooks";
import { getShopLists, type ListChange } from "@/store/lists/lists.thunks";
import type { TextKey, TextOptions } from "@/texts/translate";
import { watchSession } from "@/utils/watchSession";

type Options = {
  successMsg: TextKey;
  errorMsg: TextKey;
  successOptions?: TextOptions;
};

export function useShopListAsyncActions() {
  const dispatch = useAppDispatch();

  async function handleAsyncAction(action: ListChange, options: Options) {
    const hasLeft = watchSession();
    const isDone = await dispatch(action);
    if (hasLeft()) return;
    if (isDone) showingToast("success", options.successMsg, options.successOptions);
    else if (isDone === null) showingToast("error", "shopList.shopListMainScreen.errorToastUnsure");
    else showingToast("error", options.errorMsg);
    dispatch(getShopLists());
  }

  return { handleAsyncAction };
}
