import { type ActionReducerMapBuilder, isAnyOf } from "@reduxjs/toolkit";
import { parseOrderForm } from "@/services/cart/parse";
import type { OrderForm } from "@/services/cart/types";
import {
  deleteItemsFromCart,
  deleteUnavailableItems,
  fetchSubCartByGroupId,
  fetchSubCarts,
  refreshCartFromDelivery,
  reorderLastPurchase,
  syncCartContextToParent,
} from "@/store/cart/cart.thunks";
import type { CartState } from "@/store/cart/cartState";
import {
  cartReread,
  editMade,
  editSettled,
  parentOpened,
  setKnownCart,
  withEdit,
} from "@/store/cart/pendingEdits";

type Builder = ActionReducerMapBuilder<CartState>;

export function followEdits(builder: Builder) {
  builder
    .addCase(editMade, (state, { payload }) => {
      state.pendingEdits = withEdit(state.pendingEdits, payload);
    })
    .addCase(editSettled, (state, { payload: { sequence, cart, failed } }) => {
      const edit = state.pendingEdits.find((each) => each.sequence === sequence);
      state.pendingEdits = state.pendingEdits.filter((each) => each !== edit);
      // An edit that a newer one has replaced puts nothing back, and the newer one may succeed.
      if (failed && edit) state.showErrorToast = true;
      if (!cart) return;
      if (edit?.kind === "add" && cart.hasSplitCarts && !state.parentCart?.hasSplitCarts) {
        state.showSplitCartToast = true;
      }
      takeCurrentCart(state, cart);
    })
    .addCase(cartReread, (state, { payload }) => takeCurrentCart(state, payload))
    .addCase(parentOpened, (state, { payload }) => {
      state.knownCart = payload;
      takeParentCart(state, payload);
    })
    .addCase(setKnownCart, (state, { payload }) => {
      state.knownCart = payload;
    });
}

function takeCurrentCart(state: CartState, cart: OrderForm) {
  state.knownCart = cart;
  state.parentCart = cart;
  if (state.selectedSubCart?.id === cart.id) state.selectedSubCart = cart;
}

function takeParentCart(state: CartState, cart: OrderForm | null) {
  state.isEmptyingCart = false;
  state.activeCartContext = "parent";
  state.activeCartId = null;
  state.isAtParentCart = true;
  state.parentCart = cart ?? state.parentCart;
}

export function followThunks(builder: Builder) {
  builder
    .addCase(fetchSubCarts.fulfilled, (state, { payload }) => {
      state.subCartsData = payload;
    })
    .addCase(fetchSubCartByGroupId.fulfilled, (state, { payload }) => {
      state.selectedSubCart = payload;
      state.isAtParentCart = false;
    })
    .addCase(refreshCartFromDelivery.fulfilled, (state, { payload }) => {
      state.selectedSubCart = payload;
      state.isEmptyingCart = false;
    })
    .addCase(deleteItemsFromCart.pending, (state) => {
      state.isEmptyingCart = true;
    })
    .addCase(deleteItemsFromCart.fulfilled, (state, { payload }) => {
      state.selectedSubCart = payload;
      state.parentCart = parseOrderForm({});
    })
    .addCase(deleteItemsFromCart.rejected, (state) => {
      state.isEmptyingCart = false;
    })
    .addCase(deleteUnavailableItems.pending, (state) => {
      state.isDeletingUnavailableItems = true;
      state.error = null;
    })
    .addCase(deleteUnavailableItems.fulfilled, (state, { payload }) => {
      state.isDeletingUnavailableItems = false;
      state.parentCart = payload;
      state.selectedSubCart = payload;
      state.error = null;
    })
    .addCase(deleteUnavailableItems.rejected, (state, { payload }) => {
      state.isDeletingUnavailableItems = false;
      state.error = payload ?? null;
    })
    .addCase(syncCartContextToParent.pending, (state) => {
      state.cartContextSyncing = true;
    })
    .addCase(syncCartContextToParent.fulfilled, (state, { payload }) => {
      state.cartContextSyncing = false;
      takeParentCart(state, payload);
    })
    .addCase(syncCartContextToParent.rejected, (state) => {
      state.cartContextSyncing = false;
    })
    .addCase(reorderLastPurchase.pending, (state) => {
      state.reorderLastPurchaseLoading = true;
      state.reorderLastPurchaseError = null;
    })
    .addCase(reorderLastPurchase.fulfilled, (state, { payload }) => {
      state.reorderLastPurchaseLoading = false;
      state.selectedSubCart = payload;
    })
    .addCase(reorderLastPurchase.rejected, (state, { payload }) => {
      state.reorderLastPurchaseLoading = false;
      state.reorderLastPurchaseError = payload ?? null;
    });
}

/** The thunks that share `loading` and `error`. */
export function followLoading(builder: Builder) {
  const loads = [
    fetchSubCarts,
    fetchSubCartByGroupId,
    refreshCartFromDelivery,
    deleteItemsFromCart,
  ];
  for (const { pending, fulfilled, rejected } of loads) {
    builder
      .addMatcher(isAnyOf(pending, fulfilled), (state, action) => {
        state.loading = pending.match(action);
        state.error = null;
      })
      .addMatcher(isAnyOf(rejected), (state, { payload }) => {
        state.loading = false;
        state.error = payload ?? null;
      });
  }
}
