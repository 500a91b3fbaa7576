import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

const initialState = { showSplitCartToast: false };

export const cartSlice = createSlice({
  name: "cart",
  initialState,
  reducers: {
    resetCartState: () => initialState,
    setShowSplitCartToast(state, { payload }: PayloadAction<boolean>) {
      state.showSplitCartToast = payload;
    },
  },
});

export const { resetCartState, setShowSplitCartToast } = cartSlice.actions;
