import { getRecentFavoritesAct } from "@/store/benefits/categories.thunks";
import { useAppDispatch, useAppSelector } from "@/store/hooks";

export function useRecentFavorites() {
  const dispatch = useAppDispatch();
  const { recentFavorites, isLoadingRecentFavorites } = useAppSelector((state) => state.favorite);
  return {
    recentFavorites,
    isLoadingRecentFavorites,
    fetchRecentFavorites: () => dispatch(getRecentFavoritesAct()),
  };
}
