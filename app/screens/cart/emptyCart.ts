import { deleteItemsFromCart } from "@/store/cart/cart.thunks";
import { setSubCartsData } from "@/store/cart/subCarts";
import type { AppThunk } from "@/store/store";

const NO_SUB_CARTS = { parentOrderFormId: "", groups: [], globals: { total: 0, itemCount: 0 } };

/** Returns false after a failure, but true after a logout. */
export function emptyCart(): AppThunk<Promise<boolean>> {
  return async (dispatch) => {
    dispatch(setSubCartsData(NO_SUB_CARTS));
    const outcome = await dispatch(deleteItemsFromCart());
    if (!deleteItemsFromCart.rejected.match(outcome) || !outcome.payload) return true;
    console.error("Error emptying cart:", outcome.payload);
    return false;
  };
}
