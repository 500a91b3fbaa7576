import {
  optimisticClearCart,
  rollbackCartState,
  saveCartStateForRollback,
} from "@/store/cart/cart";
import { deleteItemsFromCart } from "@/store/cart/cart.thunks";
import { setSubCartsData } from "@/store/cart/subCarts";
import type { AppThunk } from "@/store/store";

const NO_SUB_CARTS = { parentOrderFormId: "", groups: [], globals: { total: 0, itemCount: 0 } };

/** Shows the open sub-cart as empty at once; false when the lines have come back. */
export function emptyCart(): AppThunk<Promise<boolean>> {
  return async (dispatch, getState) => {
    // The second half of a double tap.
    if (!getState().cart.selectedSubCart) return true;
    dispatch(saveCartStateForRollback());
    dispatch(optimisticClearCart());
    dispatch(setSubCartsData(NO_SUB_CARTS));
    const outcome = await dispatch(deleteItemsFromCart());
    if (!deleteItemsFromCart.rejected.match(outcome)) return true;
    console.error("Error emptying cart:", outcome.payload);
    dispatch(rollbackCartState());
    return false;
  };
}
