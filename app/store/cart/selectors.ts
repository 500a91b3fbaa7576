import { createSelector, lruMemoize } from "@reduxjs/toolkit";
import { parseOrderForm } from "@/services/cart/parse";
import { applyEdits } from "@/store/cart/pendingEdits";
import type { RootState } from "@/store/store";

// Only the latest cart is worth keeping.
const latestOnly = { memoize: lruMemoize, argsMemoize: lruMemoize };

const selectPendingEdits = ({ cart }: RootState) => cart.pendingEdits;

/** The whole cart as the shopper expects it; a "temp-cart" while the first add is under way. */
export const selectParentCart = createSelector(
  [({ cart }: RootState) => cart.parentCart, selectPendingEdits],
  (cart, edits) => {
    if (!cart && !edits.some(({ kind }) => kind === "add")) return null;
    return applyEdits(cart ?? parseOrderForm({ id: "temp-cart" }), edits);
  },
  latestOnly,
);

/** The open sub-cart as the shopper expects it; its totals are those of the last answer. */
export const selectSelectedSubCart = createSelector(
  [({ cart }: RootState) => cart.selectedSubCart, selectPendingEdits],
  (cart, edits) => cart && applyEdits(cart, edits),
  latestOnly,
);

/** The shop has yet to answer an edit, so the totals are about to change. */
export const selectHasPendingEdits = ({ cart }: RootState) => cart.pendingEdits.length > 0;

export const selectCartCouponsLoading = ({ cart }: RootState) => cart.cartCouponsLoading;
export const selectCartCouponsError = ({ cart }: RootState) => cart.cartCouponsError;
export const selectInvoiceAddressData = ({ cart }: RootState) => cart.invoiceAddressData;
export const selectSelectedDeliverySlot = ({ cart }: RootState) => cart.selectedDeliverySlot;
export const selectActiveCartId = ({ cart }: RootState) => cart.activeCartId;
export const selectIsEmptyingCart = ({ cart }: RootState) => cart.isEmptyingCart;
