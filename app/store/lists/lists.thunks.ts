import { type ListCall, listCall, succeeds } from "@/store/lists/listCall";
import { setIsLoadingShopList, setShopingLists } from "@/store/lists/shopList";
import type { AppThunk } from "@/store/store";

/** Without a connection the lists that are held stay, and can still be opened. */
export const getShopLists = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(setIsLoadingShopList(true));
  const result = await listCall((api) => api.getShopsLists());
  if (result.kind === "logged-out") return;
  if (result.kind !== "not-sent") dispatch(setShopingLists("data" in result ? result.data : []));
  dispatch(setIsLoadingShopList(false));
};

/** Tells whether it was done. */
export type ListChange = AppThunk<Promise<boolean>>;

const change =
  (call: ListCall): ListChange =>
  async (dispatch) => {
    dispatch(setIsLoadingShopList(true));
    const isDone = await succeeds(call);
    dispatch(setIsLoadingShopList(false));
    return isDone;
  };

export const createNewShopList = (name: string) => change((api) => api.createShopList(name));

export const updateShopListName = (listId: string, name: string) =>
  change((api) => api.updateShopList(listId, name));

export const updateStatusShopLists = (listId: string) =>
  change((api) => api.updateStatusOfAllProducts(listId));

export const deleteShopList = (listId: string) => change((api) => api.deleteShopList(listId));
