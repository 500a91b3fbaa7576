import { FavoriteApi } from "@/services/benefits/FavoriteApi";
import type { FavoriteCategory } from "@/services/benefits/types";
import {
  setAllCategories,
  setErrorCategories,
  setErrorTop,
  setIsLoadingAllCategories,
  setIsLoadingTop5Categories,
  setTopSubCategories,
} from "@/store/benefits/categories";
import { setIsLoadingRecentFavorites, setRecentFavorites } from "@/store/benefits/favorite";
import type { AppThunk } from "@/store/store";
import { sessionNumber } from "@/utils/sessionNumber";

/** Gives the categories too; none after a failure. */
export function getCategories(): AppThunk<Promise<FavoriteCategory[]>> {
  return async (dispatch) => {
    const session = sessionNumber();
    dispatch(setIsLoadingAllCategories(true));
    const result = await new FavoriteApi().getCategories();
    if (session !== sessionNumber()) return [];
    const categories = result.kind === "ok" ? result.data : [];
    dispatch(setAllCategories(categories));
    dispatch(setErrorCategories(result.kind !== "ok"));
    dispatch(setIsLoadingAllCategories(false));
    return categories;
  };
}

export function fetchTopSubCategories(): AppThunk<Promise<void>> {
  return async (dispatch) => {
    const session = sessionNumber();
    dispatch(setIsLoadingTop5Categories(true));
    const result = await new FavoriteApi().getTopSubCategories();
    if (session !== sessionNumber()) return;
    if (result.kind === "ok") dispatch(setTopSubCategories(result.data));
    dispatch(setErrorTop(result.kind !== "ok"));
    dispatch(setIsLoadingTop5Categories(false));
  };
}

export function getRecentFavoritesAct(): AppThunk<Promise<void>> {
  return async (dispatch) => {
    const session = sessionNumber();
    dispatch(setIsLoadingRecentFavorites(true));
    const result = await new FavoriteApi().getLastFavorites();
    if (session !== sessionNumber()) return;
    dispatch(setRecentFavorites(result.kind === "ok" ? result.data : []));
    dispatch(setIsLoadingRecentFavorites(false));
  };
}
