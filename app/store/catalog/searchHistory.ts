import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

const MOST_TERMS = 3;

type SearchHistoryState = {
  /** Oldest first. */
  history: string[];
  /** The history has changed and is not stored yet. */
  shouldUpdate: boolean;
  /** False once a stored history was read or a term was searched. */
  shouldFetch: boolean;
};

type Entry = { value: string[]; initialLoad: true } | { value: string; initialLoad?: false };

const initialState: SearchHistoryState = { history: [], shouldUpdate: false, shouldFetch: true };

export const searchHistorySlice = createSlice({
  name: "searchHistory",
  initialState,
  reducers: {
    setSearchHistory(state, { payload }: PayloadAction<Entry>) {
      state.shouldFetch = false;
      state.shouldUpdate = false;
      if (payload.initialLoad) {
        state.history = payload.value;
      } else if (!state.history.includes(payload.value)) {
        state.history = [...state.history, payload.value].slice(-MOST_TERMS);
        state.shouldUpdate = true;
      }
    },
    setShouldUpdate(state, { payload }: PayloadAction<boolean>) {
      state.shouldUpdate = payload;
    },
    clearSearchHistory: () => initialState,
  },
});

export const { setSearchHistory, setShouldUpdate, clearSearchHistory } = searchHistorySlice.actions;
