import { CategoryApi } from "@/services/benefits/CategoryApi";
import { FavoriteApi } from "@/services/benefits/FavoriteApi";
import type { FavoriteId, FavoriteSubcategory } from "@/services/benefits/types";
import {
  setAllCategories,
  setErrorCategories,
  setErrorTop,
  setIsLoadingAllCategories,
  setIsLoadingTop5Categories,
  setTopSubCategories,
} from "@/store/benefits/categories";
import { setIsLoadingRecentFavorites, setRecentFavorites } from "@/store/benefits/favorite";
import { untilLogout } from "@/store/lateAnswers";
import type { AppThunk } from "@/store/store";

/** Gives the categories too; none after a failure. */
export const refetchCategories = () =>
  untilLogout(async (send) => {
    send(setIsLoadingAllCategories(true));
    const result = await new CategoryApi().getCategories();
    const categories = result.kind === "ok" ? result.categories : [];
    send(setAllCategories(categories));
    if (result.kind !== "ok") send(setErrorCategories(true));
    send(setIsLoadingAllCategories(false));
    return categories;
  });

export function getCategories(): AppThunk {
  return (dispatch) => void dispatch(refetchCategories());
}

/** Reads all categories anew for it; null when none of them has it. */
export function getSubcategoryById(id: FavoriteId): AppThunk<Promise<FavoriteSubcategory | null>> {
  return async (dispatch, getState) => {
    const categories = await dispatch(refetchCategories());
    if (getState().categories.errorCategories) {
      console.error("Falló al obtener la subcategoría por id:", id);
    }
    const all = categories.flatMap(({ subcategories }) => subcategories);
    return all.find((subcategory) => subcategory.id === id) ?? null;
  };
}

export const fetchTopSubCategories = () =>
  untilLogout(async (send) => {
    send(setIsLoadingTop5Categories(true));
    const result = await new FavoriteApi().getTopSubCategories();
    if (result.kind === "ok") send(setTopSubCategories(result.data));
    else console.error("Error fetching top subcategories:", result.kind);
    send(setErrorTop(result.kind !== "ok"));
    send(setIsLoadingTop5Categories(false));
  });

export const getRecentFavoritesAct = () =>
  untilLogout(async (send) => {
    send(setIsLoadingRecentFavorites(true));
    const result = await new FavoriteApi().getLastFavorites();
    if (result.kind === "ok") send(setRecentFavorites(result.recentFavorites));
    send(setIsLoadingRecentFavorites(false));
  });
