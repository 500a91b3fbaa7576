import { useEffectEvent, useLayoutEffect } from "react";
import type { AppNavigation } from "@/routes/params";
import type { FavoriteId } from "@/services/benefits/types";
import { resetFavorites } from "@/store/benefits/favorite";
import { getFavorites } from "@/store/benefits/favorite.thunks";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { useLoading } from "@/utils/useLoading";

export function useFavoriteList(navigation: AppNavigation, categoryId: FavoriteId | undefined) {
  const dispatch = useAppDispatch();
  const { isLoading, track } = useLoading();
  const { favorites, errorFavorites } = useAppSelector((state) => state.favorite);

  function read(id = categoryId) {
    if (id !== undefined) track(dispatch(getFavorites(id)));
  }
  const onCategory = useEffectEvent(read);
  useLayoutEffect(() => onCategory(categoryId), [categoryId]);

  function backAction() {
    navigation.popTo("FavoriteCategories");
    dispatch(resetFavorites());
    return true;
  }

  return { favorites, errorFavorites, isLoading, retry: () => read(), backAction };
}
