import { getOutOfStockItems } from "@/screens/cart/cartView";
import { PREFERENCE_ERROR } from "@/services/cart/errors";
import { selectHasPendingEdits, selectSelectedSubCart } from "@/store/cart/selectors";
import type { RootState } from "@/store/store";

/** What the page must know of the store. `wantedGroupId` counts until a sub-cart is open. */
export function cartFacts(state: RootState, wantedGroupId: string | undefined) {
  const { subCartsData, knownCart, error, ...running } = state.cart;
  const cart = selectSelectedSubCart(state);
  const groupId = cart?.mainCartId ? cart.id : (wantedGroupId ?? subCartsData?.groups[0]?.groupId);
  const group = subCartsData?.groups.find((each) => each.groupId === groupId);
  const minimum = group?.purchaseMinimum ?? 0;
  const hasLines = Boolean(cart?.items.length);
  /** A call failed, and the shop may have done it all the same. */
  const isInDoubt = Boolean(cart && !knownCart);
  /** The shop works on another cart than the one that the page should show. */
  const isAstray = Boolean(cart ? knownCart && knownCart.id !== cart.id : group?.items.length);
  const isFitToBuy =
    hasLines &&
    (cart?.totals.total ?? 0) >= minimum &&
    getOutOfStockItems(cart).length === 0 &&
    !cart?.maximumQuantityQuickCommerceReached;
  return {
    cart,
    groupId,
    group,
    minimum,
    hasLines,
    // A note that was not saved has its own notice, and the cart is sound.
    error: error === PREFERENCE_ERROR ? null : error,
    isInDoubt,
    isAstray,
    isReckoning:
      isInDoubt ||
      isAstray ||
      selectHasPendingEdits(state) ||
      running.isDeletingUnavailableItems ||
      running.cartCouponsLoading ||
      state.employeeDiscount.isLoadingEmployeeDiscount ||
      state.returnables.isSubmitting,
    mayGoOn: isFitToBuy && !isInDoubt && !isAstray,
  };
}
