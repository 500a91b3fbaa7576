import type { AppNavigation } from "@/routes/params";
import type { FavoriteCategory } from "@/services/benefits/types";
import { setSelectCategory } from "@/store/benefits/favorite";
import { getCategories, refetchCategories } from "@/store/benefits/favorite.thunks";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { useLoading } from "@/utils/useLoading";

export function useCategories(navigation: AppNavigation) {
  const dispatch = useAppDispatch();
  const { isLoading, track } = useLoading();
  const { categories, errorCategories, fetchedCategories } = useAppSelector(
    (state) => state.favorite,
  );

  function handleOnPress(category: FavoriteCategory) {
    dispatch(setSelectCategory(category));
    navigation.navigate("FavoriteList", { categoryId: category.id });
  }

  function backAction() {
    navigation.goBack();
    return true;
  }

  return {
    categories,
    errorCategories,
    fetchedCategories,
    isLoading,
    fetchCategories: () => track(dispatch(getCategories())),
    refreshCategories: () => dispatch(refetchCategories()),
    handleOnPress,
    backAction,
  };
}
