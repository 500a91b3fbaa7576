import { createAsyncThunk } from "@reduxjs/toolkit";
import { CartApi } from "@/services/cart/CartApi";
import { CART_ERROR_KINDS } from "@/services/cart/errors";
import type { OrderForm, SubCarts } from "@/services/cart/types";
import { afterCartWrites, besideCartWrites } from "@/store/cart/cartCalls";
import { finishCartWrites, waitForMovableUpdate } from "@/store/cart/cartWrites";
import { setUserConfirmed } from "@/store/cart/returnables";
import type { SessionThunk } from "@/store/session/SessionThunk";
import { sessionNumber } from "@/utils/sessionNumber";

/** Unless given false, it has the question about returnable containers asked again. */
export const fetchSubCarts = createAsyncThunk<SubCarts, boolean | undefined, SessionThunk>(
  "cart/fetchSubCarts",
  async (askAgain, { dispatch, rejectWithValue }) => {
    const session = sessionNumber();
    await finishCartWrites();
    if (session !== sessionNumber()) return rejectWithValue(null);
    const answer = await new CartApi().getSubCarts();
    if (session !== sessionNumber()) return rejectWithValue(null);
    if (answer.kind !== "ok") return rejectWithValue("Error fetching sub-carts");
    if (askAgain !== false) dispatch(setUserConfirmed(false));
    return answer.data;
  },
);

export const fetchSubCartByGroupId = createAsyncThunk<OrderForm, string, SessionThunk>(
  "cart/fetchSubCartByGroupId",
  async (groupId, { dispatch, rejectWithValue }) => {
    const answer = await afterCartWrites(() => new CartApi().getSubCartByGroupId(groupId));
    if (answer?.kind === CART_ERROR_KINDS.MISSING_REGIONALIZATION) {
      return rejectWithValue(answer.kind);
    }
    if (answer?.kind !== "ok") return rejectWithValue(answer && "Error fetching sub-cart");
    dispatch(setUserConfirmed(false));
    return answer.data;
  },
);

export const syncCartContextToParent = createAsyncThunk<OrderForm | null, void, SessionThunk>(
  "cart/syncCartContextToParent",
  async (_, { rejectWithValue }) => {
    const answer = await afterCartWrites(() => new CartApi().syncCartContextToParent());
    if (answer?.kind === "ok") return answer.data;
    return rejectWithValue(answer && "Error syncing cart context to parent");
  },
);

/** Reads the sub-carts and the open sub-cart again. */
export const refreshCartFromDelivery = createAsyncThunk<OrderForm, void, SessionThunk>(
  "cart/refreshCartFromDelivery",
  async (_, { dispatch, rejectWithValue }) => {
    const failure = "Error refreshing cart from delivery";
    const subCarts = await dispatch(fetchSubCarts(false));
    if (fetchSubCarts.rejected.match(subCarts)) {
      return rejectWithValue(subCarts.payload ? `${failure}: ${subCarts.payload}` : null);
    }
    const answer = await afterCartWrites(() => new CartApi().getCartByToken());
    return answer?.kind === "ok" ? answer.data : rejectWithValue(answer && failure);
  },
);

export const deleteItemsFromCart = createAsyncThunk<OrderForm, void, SessionThunk>(
  "cart/deleteItemsFromCart",
  async (_, { rejectWithValue }) => {
    const answer = await besideCartWrites(() => new CartApi().deleteItemsFromCart());
    if (answer?.kind === "ok") return answer.data;
    return rejectWithValue(answer && "Error deleting cart items");
  },
);

export const deleteUnavailableItems = createAsyncThunk<OrderForm, void, SessionThunk>(
  "cart/deleteUnavailableItems",
  async (_, { rejectWithValue }) => {
    const session = sessionNumber();
    const answer = await besideCartWrites(async () => {
      await waitForMovableUpdate();
      if (session !== sessionNumber()) return { kind: "bad-data" } as const;
      return new CartApi().deleteUnavailableItems();
    });
    if (answer?.kind === "ok") return answer.data;
    return rejectWithValue(answer && "Error deleting unavailable items");
  },
);

export const reorderLastPurchase = createAsyncThunk<OrderForm, string, SessionThunk>(
  "cart/reorderLastPurchase",
  async (groupId, { rejectWithValue }) => {
    const answer = await besideCartWrites(() => new CartApi().reorderLastPurchase(groupId));
    if (answer?.kind === "ok") return answer.data;
    return rejectWithValue(answer && "Error reordering last purchase");
  },
);
