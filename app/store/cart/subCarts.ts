import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { SubCarts } from "@/services/cart/types";

type SubCartsState = { subCartsData: SubCarts | null; loading: boolean; error: string | null };

const initialState: SubCartsState = { subCartsData: null, loading: false, error: null };

/** Feeds the choice of sub-carts; the cart screen has a copy of its own in `cart`. */
export const subCartsSlice = createSlice({
  name: "subCarts",
  initialState,
  reducers: {
    setSubCartsData(state, { payload }: PayloadAction<SubCarts>) {
      state.subCartsData = payload;
      state.error = null;
    },
    setLoading(state, { payload }: PayloadAction<boolean>) {
      state.loading = payload;
    },
    setError(state, { payload }: PayloadAction<string>) {
      state.error = payload;
    },
    clearError(state) {
      state.error = null;
    },
  },
});

export const { setSubCartsData, setLoading, setError, clearError } = subCartsSlice.actions;
