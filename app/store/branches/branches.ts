import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import { favoritesFirst } from "@/services/branches/readAnswers";
import type { Branch, BranchChoice } from "@/services/branches/types";
import { setterFor } from "@/store/setterFor";

type BranchesState = {
  /** Those of `location` and `selectedType`. */
  branches: Branch[];
  fetchedBranches: boolean;
  errorBranches: boolean;
  location: { province: string | null; locality: string | null };
  selectedType: string | null;
  /** Picked for the price scanner. The calculator has its own: `location.selectedBranch`. */
  selectedBranche: Branch | null;
  /** Null after a failed search. */
  searchedBranches: Branch[] | null;
  nearbyBranches: Branch[];
  lastSeeks: BranchChoice[];
  favoriteBranch: BranchChoice | null;
  isLoadingFavoriteBranch: boolean;
  /** By branch number: its favourite mark is being saved. */
  isLoadingFavorite: Record<string, boolean>;
  cardFunctionsEnabled: boolean;
};

const initialState: BranchesState = {
  branches: [],
  fetchedBranches: false,
  errorBranches: false,
  location: { province: null, locality: null },
  selectedType: null,
  selectedBranche: null,
  searchedBranches: [],
  nearbyBranches: [],
  lastSeeks: [],
  favoriteBranch: null,
  isLoadingFavoriteBranch: false,
  isLoadingFavorite: {},
  cardFunctionsEnabled: false,
};

const set = setterFor<BranchesState>();

export const branchSlice = createSlice({
  name: "branches",
  initialState,
  reducers: {
    /** Null when they could not be read. */
    setBranches(state, { payload }: PayloadAction<Branch[] | null>) {
      state.branches = payload ?? [];
      state.errorBranches = !payload;
      state.fetchedBranches = true;
    },
    resetBranches(state) {
      state.fetchedBranches = false;
      state.selectedType = null;
    },
    setLocation(state, { payload }: PayloadAction<{ province: string; city: string }>) {
      state.location = { province: payload.province, locality: payload.city };
      state.fetchedBranches = false;
    },
    setType: set("selectedType"),
    setSelectBranch: set("selectedBranche"),
    resetSelection(state) {
      state.location = initialState.location;
      state.selectedType = null;
      state.selectedBranche = null;
    },
    setSearchedBranches: set("searchedBranches"),
    setNearbyBranches: set("nearbyBranches"),
    setLastSeeks: set("lastSeeks"),
    /** There is one favourite at most: in every list all other branches lose their mark. */
    updateBranchFavorite(state, { payload }: PayloadAction<BranchChoice>) {
      const { id, branch, favorite } = payload;
      state.lastSeeks = favoritesFirst(
        state.lastSeeks.map((seek) => ({ ...seek, favorite: favorite && seek.id === id })),
      );
      const marked = (list: Branch[]) =>
        favoritesFirst(
          list.map((one) => ({ ...one, favorite: favorite && one.number === branch.number })),
        );
      state.branches = marked(state.branches);
      state.searchedBranches = state.searchedBranches && marked(state.searchedBranches);
      state.nearbyBranches = marked(state.nearbyBranches);
    },
    setFavoriteBranchSlice: set("favoriteBranch"),
    setIsLoadingFavoriteBranch: set("isLoadingFavoriteBranch"),
    setIsLoadingFavorite(
      state,
      { payload }: PayloadAction<{ branchId: string | number; isLoading: boolean }>,
    ) {
      state.isLoadingFavorite[payload.branchId] = payload.isLoading;
    },
    setCardFunctionsEnabled: set("cardFunctionsEnabled"),
    resetBranchesState: () => initialState,
  },
});

export const {
  setBranches,
  resetBranches,
  setLocation,
  setType,
  setSelectBranch,
  resetSelection,
  setSearchedBranches,
  setNearbyBranches,
  setLastSeeks,
  updateBranchFavorite,
  setFavoriteBranchSlice,
  setIsLoadingFavoriteBranch,
  setIsLoadingFavorite,
  setCardFunctionsEnabled,
  resetBranchesState,
} = branchSlice.actions;
