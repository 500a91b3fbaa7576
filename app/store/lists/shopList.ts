import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

type ShopListState = { shopingLists: unknown[] };

const initialState: ShopListState = { shopingLists: [] };

export const shopListSlice = createSlice({
  name: "shopList",
  initialState,
  reducers: {
    setShopingLists(state, { payload }: PayloadAction<unknown[]>) {
      state.shopingLists = payload;
    },
  },
});

export const { setShopingLists } = shopListSlice.actions;
