import { createSlice } from "@reduxjs/toolkit";

const initialState = {
  stockData: [],
  branches: [],
  stockArticleData: null,
  isLoadingStock: false,
  errorStock: false,
  height: 60,
  width: 60,
  total: 0,
};

export const stockSlice = createSlice({
  name: "stock",
  initialState,
  reducers: { resetStockState: () => initialState },
});

export const { resetStockState } = stockSlice.actions;
