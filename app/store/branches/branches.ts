import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

type BranchesState = {
  /** The user's recent branch searches. */
  lastSeeks: unknown[];
};

const initialState: BranchesState = { lastSeeks: [] };

export const branchesSlice = createSlice({
  name: "branches",
  initialState,
  reducers: {
    resetBranchesState: () => initialState,
    setLastSeeks(state, { payload }: PayloadAction<unknown[]>) {
      state.lastSeeks = payload;
    },
  },
});

export const { resetBranchesState, setLastSeeks } = branchesSlice.actions;
