import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import { sessionEnded } from "@/store/sessionEnded";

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
  extraReducers: (builder) => {
    builder.addCase(sessionEnded, () => initialState);
  },
});

export const { setShopingLists } = shopListSlice.actions;
