import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { SubCarts } from "@/services/cart/types";
import { setterFor } from "@/store/setterFor";

type SubCartsState = { subCartsData: SubCarts | null; loading: boolean; error: string | null };

const initialState: SubCartsState = { subCartsData: null, loading: false, error: null };

const set = setterFor<SubCartsState>();

/** The sub-carts to choose from before the cart opens. The cart's page uses those in `cart`. */
export const subCartsSlice = createSlice({
  name: "subCarts",
  initialState,
  reducers: {
    setSubCartsData(state, { payload }: PayloadAction<SubCarts>) {
      state.subCartsData = payload;
      state.error = null;
    },
    clearSubCarts: () => initialState,
    setLoading: set("loading"),
    setError: set("error"),
    clearError(state) {
      state.error = null;
    },
  },
});

export const { setSubCartsData, clearSubCarts, setLoading, setError, clearError } =
  subCartsSlice.actions;
