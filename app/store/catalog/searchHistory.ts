import { createSlice } from "@reduxjs/toolkit";

const initialState = { history: [], shouldUpdate: false, shouldFetch: true };

export const searchHistorySlice = createSlice({
  name: "searchHistory",
  initialState,
  reducers: { clearSearchHistory: () => initialState },
});

export const { clearSearchHistory } = searchHistorySlice.actions;
