import { clearSelectedSubCart, setReturningFromDeliveryChange } from "@/store/cart/cart";
import {
  fetchSubCartByGroupId,
  fetchSubCarts,
  refreshCartFromDelivery,
} from "@/store/cart/cart.thunks";
import type { AppThunk } from "@/store/store";

// A failed read leaves its error in the cart slice, which the page shows.

export type Road =
  /** Reads the sub-carts and opens one. */
  | "load"
  /** Reads again what the delivery step may have changed. */
  | "refresh"
  /** The delivery set-up has just answered the cart. */
  | "keep";

/** By which road the page is entered now. */
export function chooseRoad(isBackFromContinue: boolean): AppThunk<Road> {
  return (dispatch, getState) => {
    const { isReturningFromDeliveryChange, isAtParentCart, selectedSubCart, subCartsData } =
      getState().cart;
    if (isReturningFromDeliveryChange) dispatch(setReturningFromDeliveryChange(false));
    // Whoever has been to the shop's home since, as after paying, begins anew.
    if (isBackFromContinue && !isAtParentCart) return "refresh";
    const isHeld = subCartsData && selectedSubCart?.mainCartId && selectedSubCart.items.length > 0;
    return isReturningFromDeliveryChange && isHeld ? "keep" : "load";
  };
}

/** Without a `groupId` the first sub-cart is opened; none once the page `isLeft`. */
export function travel(
  road: Road,
  groupId: string | undefined,
  isLeft: () => boolean,
): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    if (road === "keep") return;
    dispatch(clearSelectedSubCart());
    const read = await (road === "load"
      ? dispatch(fetchSubCarts(true))
      : dispatch(refreshCartFromDelivery()));
    if ("error" in read) return console.error("Error fetching sub-carts:", read.payload);

    // After a payment on another phone, a refresh finds the whole cart instead of a sub-cart.
    if (isLeft() || (road === "refresh" && getState().cart.selectedSubCart?.mainCartId)) return;
    const wanted = groupId ?? getState().cart.subCartsData?.groups[0]?.groupId;
    if (wanted) await dispatch(fetchSubCartByGroupId(wanted));
  };
}
