import type { Position } from "@/platform/position/types";
import { BranchesApi } from "@/services/branches/BranchesApi";
import type { Branch, BranchChoice } from "@/services/branches/types";
import { mayHaveHappened } from "@/services/http/problems";
import {
  setBranches,
  setCardFunctionsEnabled,
  setErrorBranches,
  setFavoriteBranchSlice,
  setIsLoadingFavorite,
  setIsLoadingFavoriteBranch,
  setLastSeeks,
  setNearbyBranches,
  setSearchedBranches,
  setSelectBranch,
  updateBranchFavorite,
  updateNearbyBranchFavorite,
  updateProvinceBranchFavorite,
  updateSearchedBranchFavorite,
} from "@/store/branches/branches";
import { setIsLoading } from "@/store/core/app";
import { fill } from "@/store/fill";
import { newestOnly } from "@/store/lateAnswers";
import type { AppThunk } from "@/store/store";
import { watchSession } from "@/utils/watchSession";

export const getBranches = () =>
  newestOnly("branches", async (send, { auth, branches: { location, selectedType } }) => {
    send(setIsLoading(true));
    const { province, locality } = location;
    const answer = await new BranchesApi().getBranches(
      province,
      locality,
      auth.isAuth,
      selectedType,
    );
    send(setErrorBranches(answer.kind !== "ok"));
    send(setBranches(answer.kind === "ok" ? answer.branches : []));
    send(setIsLoading(false));
  });

export const searchBranches = (address: string, type?: string) =>
  newestOnly("searchedBranches", async (send, { auth }) => {
    send(setIsLoading(true));
    const answer = await new BranchesApi().searchBranches(address, auth.isAuth, type);
    send(setSearchedBranches(answer.kind === "ok" ? answer.searchedBranches : null));
    send(setIsLoading(false));
  });

export const fetchLastSeeks = () =>
  fill("lastSeeks", () => new BranchesApi().getLastSeeks(), {
    loading: setIsLoading,
    loaded: ({ lastSeeks }) => setLastSeeks(lastSeeks),
  });

/** Chooses the price scanner's branch. */
export const selectABranch =
  (branch: Branch): AppThunk =>
  (dispatch, getState) => {
    const { auth, branches } = getState();
    dispatch(setSelectBranch(branch));
    const isListed = branches.lastSeeks.some((seek) => seek.branch.id === branch.id);
    if (auth.isAuth && !isListed) dispatch(selectBranch(branch.number));
  };

/** Adds the branch to the user's last searches. */
const selectBranch = (number: number) =>
  newestOnly("selectBranch", async (send) => {
    send(setIsLoading(true));
    await new BranchesApi().selectBranch(number);
    send(setIsLoading(false));
  });

export const getNearbyBranches = (position: Position, isPriceList = false) =>
  newestOnly("nearbyBranches", async (send, { auth }) => {
    const answer = await new BranchesApi().getNearbyBranches(auth.isAuth, position, isPriceList);
    const data = answer.kind === "ok" ? answer.nearbyBranches : [];
    send(setNearbyBranches(data));
    return { data, error: answer.kind === "ok" ? null : answer.kind };
  });

export const getFavoriteBranch = () =>
  fill("favoriteBranch", () => new BranchesApi().getFavoriteBranch(), {
    loading: setIsLoadingFavoriteBranch,
    loaded: ({ favoriteBranch }) => [
      ...marksOf(favoriteBranch),
      setFavoriteBranchSlice(favoriteBranch),
    ],
  });

function marksOf(choice: BranchChoice | null) {
  const favorite = choice?.favorite ?? false;
  const mark = { id: choice?.branch.number ?? 0, favorite };
  return [
    updateBranchFavorite({ id: choice?.id ?? 0, favorite }),
    updateSearchedBranchFavorite(mark),
    updateNearbyBranchFavorite(mark),
    updateProvinceBranchFavorite(mark),
  ];
}

/**
 * Marks or unmarks the favourite, and returns whether that worked. Returns true after a logout, so
 * that the next user sees no error.
 */
export function setFavoriteBranch(number: number, favorite: boolean): AppThunk<Promise<boolean>> {
  return async (dispatch, getState) => {
    const hasLeft = watchSession();
    dispatch(setIsLoadingFavorite({ branchId: number, isLoading: true }));
    const answer = await new BranchesApi().setFavoriteBranch(number, favorite);
    if (hasLeft()) return true;
    if (answer.kind === "ok") {
      for (const mark of marksOf(answer.updatedBranch)) dispatch(mark);
      dispatch(setFavoriteBranchSlice(favorite ? answer.updatedBranch : null));
    }
    // Reads the favourite again: after presses on two stars, only the service knows which came
    // last.
    const reading = dispatch(getFavoriteBranch());
    const isKnown = mayHaveHappened(answer) ? await reading : answer.kind === "ok";
    if (hasLeft()) return true;
    dispatch(setIsLoadingFavorite({ branchId: number, isLoading: false }));
    const isFavorite = getState().branches.favoriteBranch?.branch.number === number;
    return isKnown && isFavorite === favorite;
  };
}

export const cardFunctionsEnabledAction =
  (isEnabled: boolean): AppThunk =>
  (dispatch) => {
    dispatch(setCardFunctionsEnabled(isEnabled));
  };
