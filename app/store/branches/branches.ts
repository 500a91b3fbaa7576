import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import { favoritesFirst } from "@/services/branches/readAnswers";
import type { Branch, BranchChoice } from "@/services/branches/types";
import { setterFor } from "@/store/setterFor";

type BranchesState = {
  branches: Branch[];
  fetchedBranches: boolean;
  errorBranches: boolean;
  location: { province: string | null; locality: string | null };
  selectedType: string | null;
  /** The price scanner's branch, not the calculator's. */
  selectedBranche: Branch | null;
  /** Null after a failed search. */
  searchedBranches: Branch[] | null;
  nearbyBranches: Branch[];
  lastSeeks: BranchChoice[];
  favoriteBranch: BranchChoice | null;
  isLoadingFavoriteBranch: boolean;
  /** Whether a branch's favourite mark is being saved, by the branch's number. */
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

/** `id` is the branch's number. */
type Mark = { id: number; favorite: boolean };

/** Unmarks all other entries, because a user has only one favourite. */
function marked<Entry extends { favorite: boolean }>(
  list: Entry[],
  favorite: boolean,
  isMeant: (entry: Entry) => boolean,
) {
  return favoritesFirst(list.map((one) => ({ ...one, favorite: favorite && isMeant(one) })));
}

const markedIn = (branches: Branch[], { id, favorite }: Mark) =>
  marked(branches, favorite, ({ number }) => number === id);

export const branchSlice = createSlice({
  name: "branches",
  initialState,
  reducers: {
    setBranches(state, { payload }: PayloadAction<Branch[]>) {
      state.branches = payload;
      state.fetchedBranches = true;
    },
    setErrorBranches: set("errorBranches"),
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
    updateBranchFavorite(state, { payload }: PayloadAction<Omit<BranchChoice, "branch">>) {
      state.lastSeeks = marked(state.lastSeeks, payload.favorite, ({ id }) => id === payload.id);
    },
    updateSearchedBranchFavorite(state, { payload }: PayloadAction<Mark>) {
      if (state.searchedBranches)
        state.searchedBranches = markedIn(state.searchedBranches, payload);
    },
    updateNearbyBranchFavorite(state, { payload }: PayloadAction<Mark>) {
      state.nearbyBranches = markedIn(state.nearbyBranches, payload);
    },
    updateProvinceBranchFavorite(state, { payload }: PayloadAction<Mark>) {
      state.branches = markedIn(state.branches, payload);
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
  setErrorBranches,
  resetBranches,
  setLocation,
  setType,
  setSelectBranch,
  resetSelection,
  setSearchedBranches,
  setNearbyBranches,
  setLastSeeks,
  updateBranchFavorite,
  updateSearchedBranchFavorite,
  updateNearbyBranchFavorite,
  updateProvinceBranchFavorite,
  setFavoriteBranchSlice,
  setIsLoadingFavoriteBranch,
  setIsLoadingFavorite,
  setCardFunctionsEnabled,
  resetBranchesState,
} = branchSlice.actions;
