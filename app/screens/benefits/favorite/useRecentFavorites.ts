import { getRecentFavoritesAct } from "@/store/benefits/categories.thunks";
import { useAppDispatch, useAppSelector } from "@/store/hooks";

/** The last favourites, to choose one of them again. */
export function useRecentFavorites() {
  const dispatch = useAppDispatch();
  const { recentFavorites, isLoadingRecentFavorites } = useAppSelector((state) => state.favorite);
  return {
    recentFavorites,
    isLoadingRecentFavorites,
    fetchRecentFavorites: () => dispatch(getRecentFavoritesAct()),
  };
}
