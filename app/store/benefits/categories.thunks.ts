import { CategoryApi } from "@/services/benefits/CategoryApi";
import { FavoriteApi } from "@/services/benefits/FavoriteApi";
import type { FavoriteCategory, FavoriteId, FavoriteSubcategory } from "@/services/benefits/types";
import {
  setAllCategories,
  setErrorCategories,
  setErrorTop,
  setIsLoadingAllCategories,
  setIsLoadingTop5Categories,
  setTopSubCategories,
} from "@/store/benefits/categories";
import { setIsLoadingRecentFavorites, setRecentFavorites } from "@/store/benefits/favorite";
import { fill } from "@/store/fill";
import type { AppThunk } from "@/store/store";

export function refetchCategories(): AppThunk<Promise<FavoriteCategory[]>> {
  return async (dispatch, getState) => {
    const load = fill("allCategories", () => new CategoryApi().getCategories(), {
      loading: setIsLoadingAllCategories,
      loaded: ({ categories }) => setAllCategories(categories),
      failed: setErrorCategories,
    });
    return (await dispatch(load)) ? getState().categories.allCategoriesWithSubcategories : [];
  };
}

export function getCategories(): AppThunk {
  return (dispatch) => void dispatch(refetchCategories());
}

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
  fill("topSubCategories", () => new FavoriteApi().getTopSubCategories(), {
    loading: setIsLoadingTop5Categories,
    loaded: ({ data }) => setTopSubCategories(data),
    failed: setErrorTop,
  });

export const getRecentFavoritesAct = () =>
  fill("recentFavorites", () => new FavoriteApi().getLastFavorites(), {
    loading: setIsLoadingRecentFavorites,
    loaded: ({ recentFavorites }) => setRecentFavorites(recentFavorites),
  });
