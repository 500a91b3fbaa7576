import type { Position } from "@/platform/position/types";
import { BranchesApi } from "@/services/branches/BranchesApi";
import type { Branch } from "@/services/branches/types";
import {
  setBranches,
  setCardFunctionsEnabled,
  setFavoriteBranchSlice,
  setIsLoadingFavorite,
  setIsLoadingFavoriteBranch,
  setLastSeeks,
  setNearbyBranches,
  setSearchedBranches,
  setSelectBranch,
  updateBranchFavorite,
} from "@/store/branches/branches";
import { setIsLoading } from "@/store/core/app";
import { newestOnly } from "@/store/lateAnswers";
import type { AppThunk } from "@/store/store";
import { sessionNumber } from "@/utils/sessionNumber";

/** Those of the place and the store format that the state holds. */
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
    send(setBranches(answer.kind === "ok" ? answer.branches : null));
    send(setIsLoading(false));
  });

export const searchBranches = (address: string, type?: string) =>
  newestOnly("searchedBranches", async (send, { auth }) => {
    send(setIsLoading(true));
    const answer = await new BranchesApi().searchBranches(address, auth.isAuth, type);
    send(setSearchedBranches(answer.kind === "ok" ? answer.searchedBranches : null));
    send(setIsLoading(false));
  });

/** A failure leaves those that are held. */
export const fetchLastSeeks = () =>
  newestOnly("lastSeeks", async (send) => {
    send(setIsLoading(true));
    const answer = await new BranchesApi().getLastSeeks();
    if (answer.kind === "ok") send(setLastSeeks(answer.lastSeeks));
    send(setIsLoading(false));
  });

/** Picks a branch for the price scanner. */
export const selectABranch =
  (branch: Branch): AppThunk =>
  (dispatch, getState) => {
    const { auth, branches } = getState();
    dispatch(setSelectBranch(branch));
    const isListed = branches.lastSeeks.some((seek) => seek.branch.id === branch.id);
    if (auth.isAuth && !isListed) dispatch(selectBranch(branch.number));
  };

/** Reports a last search; the next `fetchLastSeeks` shows it. */
const selectBranch = (number: number) =>
  newestOnly("selectBranch", async (send) => {
    send(setIsLoading(true));
    await new BranchesApi().selectBranch(number);
    send(setIsLoading(false));
  });

/** Answers the list too; `error` says why there is none. */
export const getNearbyBranches = (position: Position, isPriceList = false) =>
  newestOnly("nearbyBranches", async (send, { auth }) => {
    const answer = await new BranchesApi().getNearbyBranches(auth.isAuth, position, isPriceList);
    const data = answer.kind === "ok" ? answer.nearbyBranches : [];
    send(setNearbyBranches(data));
    return { data, error: answer.kind === "ok" ? null : answer.kind };
  });

export const getFavoriteBranch = () =>
  newestOnly("favoriteBranch", async (send) => {
    send(setIsLoadingFavoriteBranch(true));
    send(setFavoriteBranchSlice(null));
    const answer = await new BranchesApi().getFavoriteBranch();
    if (answer.kind === "ok" && answer.favoriteBranch) {
      send(updateBranchFavorite(answer.favoriteBranch));
      send(setFavoriteBranchSlice(answer.favoriteBranch));
    }
    send(setIsLoadingFavoriteBranch(false));
  });

export function setFavoriteBranch(number: number, favorite: boolean): AppThunk<Promise<void>> {
  return async (dispatch) => {
    const session = sessionNumber();
    dispatch(setIsLoadingFavorite({ branchId: number, isLoading: true }));
    const answer = await new BranchesApi().setFavoriteBranch(number, favorite);
    if (session !== sessionNumber()) return;
    dispatch(setIsLoadingFavorite({ branchId: number, isLoading: false }));
    if (answer.kind !== "ok") return;
    dispatch(updateBranchFavorite(answer.updatedBranch));
    await dispatch(getFavoriteBranch());
  };
}

export const cardFunctionsEnabledAction =
  (isEnabled: boolean): AppThunk =>
  (dispatch) => {
    dispatch(setCardFunctionsEnabled(isEnabled));
  };
