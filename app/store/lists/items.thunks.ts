import { PRODUCT_STATUS } from "@/config/constants/shoppingLists";
import { ScannerApi } from "@/services/branches/ScannerApi";
import { ShopListApi } from "@/services/lists/ShopListApi";
import type { ItemChanges } from "@/services/lists/types";
import { setIsLoadingScanner } from "@/store/branches/scanner";
import { succeeds } from "@/store/lists/listCall";
import type { ListChange } from "@/store/lists/lists.thunks";
import { getListMembers } from "@/store/lists/members.thunks";
import {
  setErrorScanning,
  setIsAddingNewProduct,
  setShopListId,
  setShopListProducts,
} from "@/store/lists/shopList";
import type { AppThunk } from "@/store/store";
import { isPathSegment } from "@/utils/pathSegment";
import { sessionNumber } from "@/utils/sessionNumber";

/** Loads the members and follows items and name, until the function that it gives is called. */
export const openList =
  (listId: string, onName: (name: string) => void): AppThunk<(() => void) | undefined> =>
  (dispatch, getState) => {
    if (!isPathSegment(listId)) return undefined;
    const api = new ShopListApi();
    dispatch(setShopListId(listId));
    dispatch(getListMembers(listId));
    const endName = api.getShopListById(listId, onName);
    const endItems = api.listenToListProducts(listId, (items) => {
      if (getState().shopList.shopListId === listId) dispatch(setShopListProducts(items));
    });
    return () => {
      endName();
      endItems();
      dispatch(setIsAddingNewProduct(false));
    };
  };

// The listener shows each of these writes at once, and takes it back when it is refused.

export const addProductToList =
  (listId: string, name: string): ListChange =>
  async (_, getState) => {
    const { user } = getState().user;
    const info = getState().shopList.shopListUserInfo;
    if (!user) return false;
    const adder = {
      userId: user.id,
      ...(info && { userName: info.name, userRole: info.userRole }),
    };
    return succeeds((api) => api.addProductToList(listId, { name, ...adder }));
  };

export const updateProductInList =
  (listId: string, itemId: string, changes: ItemChanges): ListChange =>
  () =>
    succeeds((api) => api.updateProductInList(listId, itemId, changes));

/**
 * Writes no blank name, and none for an item that has been deleted or bought meanwhile. When
 * nothing was typed it writes the name that the item has.
 */
export const correctProductName =
  (listId: string, itemId: string, typed?: string): AppThunk =>
  (dispatch, getState) => {
    const item = getState().shopList.shopListProducts.find(({ id }) => id === itemId);
    if (item?.state !== PRODUCT_STATUS.PENDING) return;
    const name = typed ?? item.name;
    if (name.trim()) dispatch(updateProductInList(listId, itemId, { name }));
  };

export const deleteProductFromList =
  (listId: string, itemId: string): ListChange =>
  () =>
    succeeds((api) => api.deleteProductFromList(listId, itemId));

export const deleteAllItemsList =
  (listId: string): ListChange =>
  () =>
    succeeds((api) => api.deleteAllItems(listId));

/** Adds the product of a bar code to the open list, under the name that the stores give it. */
export const listProductScannerShopList =
  (ean: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const session = sessionNumber();
    const listId = getState().shopList.shopListId;
    dispatch(setIsLoadingScanner(true));
    const found = await new ScannerApi().getScannerProductScanner(ean);
    if (session !== sessionNumber()) return;
    dispatch(setIsLoadingScanner(false));
    if (found.kind === "ok") dispatch(setIsAddingNewProduct(false));
    const isAdded = found.kind === "ok" && (await dispatch(addProductToList(listId, found.data)));
    if (!isAdded && session === sessionNumber()) dispatch(setErrorScanning(true));
  };
