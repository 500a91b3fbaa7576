import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

type BranchesState = {
  /** `type` is the name of its store format. */
  favoriteBranch: { branch: { type: string } } | null;
  /** The user's recent branch searches. */
  lastSeeks: unknown[];
  /** By branch number: its favourite mark is being saved. */
  isLoadingFavorite: Record<string, boolean>;
};

const initialState: BranchesState = { favoriteBranch: null, lastSeeks: [], isLoadingFavorite: {} };

export const branchesSlice = createSlice({
  name: "branches",
  initialState,
  reducers: {
    resetBranchesState: () => initialState,
    setLastSeeks(state, { payload }: PayloadAction<unknown[]>) {
      state.lastSeeks = payload;
    },
    setIsLoadingFavorite(
      state,
      { payload }: PayloadAction<{ branchId: string | number; isLoading: boolean }>,
    ) {
      state.isLoadingFavorite[payload.branchId] = payload.isLoading;
    },
  },
});

export const { resetBranchesState, setLastSeeks, setIsLoadingFavorite } = branchesSlice.actions;
