import type { Position } from "@/platform/position/types";
import { BranchesApi } from "@/services/branches/BranchesApi";
import {
  setBranches,
  setFavoriteBranchSlice,
  setIsLoadingFavorite,
  setIsLoadingFavoriteBranch,
  setLastSeeks,
  setNearbyBranches,
  setSearchedBranches,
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
    send(setBranches(answer.kind === "ok" ? answer.data : null));
    send(setIsLoading(false));
  });

export const searchBranches = (address: string, type?: string) =>
  newestOnly("searchedBranches", async (send, { auth }) => {
    send(setIsLoading(true));
    const answer = await new BranchesApi().searchBranches(address, auth.isAuth, type);
    send(setSearchedBranches(answer.kind === "ok" ? answer.data : []));
    send(setIsLoading(false));
  });

export const fetchLastSeeks = () =>
  newestOnly("lastSeeks", async (send) => {
    send(setIsLoading(true));
    const answer = await new BranchesApi().getLastSeeks();
    send(setLastSeeks(answer.kind === "ok" ? answer.data : []));
    send(setIsLoading(false));
  });

/** Reports a last search; the next `fetchLastSeeks` shows it. */
export const selectBranch = (number: number) =>
  newestOnly("selectBranch", async (send) => {
    send(setIsLoading(true));
    await new BranchesApi().selectBranch(number);
    send(setIsLoading(false));
  });

/** Tells whether the list could be read. */
export const getNearbyBranches = (position: Position) =>
  newestOnly("nearbyBranches", async (send, { auth }) => {
    const answer = await new BranchesApi().getNearbyBranches(auth.isAuth, position);
    send(setNearbyBranches(answer.kind === "ok" ? answer.data : []));
    return answer.kind === "ok";
  });

export const getFavoriteBranch = () =>
  newestOnly("favoriteBranch", async (send) => {
    send(setIsLoadingFavoriteBranch(true));
    send(setFavoriteBranchSlice(null));
    const answer = await new BranchesApi().getFavoriteBranch();
    if (answer.kind === "ok" && answer.data) {
      send(updateBranchFavorite(answer.data));
      send(setFavoriteBranchSlice(answer.data));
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
    dispatch(updateBranchFavorite(answer.data));
    await dispatch(getFavoriteBranch());
  };
}
