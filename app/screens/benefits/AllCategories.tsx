import { useLayoutEffect, useState } from "react";
import { Nothing } from "@/components/kit/Nothing";
import { CollapsibleWithImage } from "@/components/nvl/CollapsibleWithImage";
import { BenefitFrame } from "@/screens/benefits/BenefitFrame";
import { handlePressSubcategory } from "@/screens/benefits/favorite/handlePressSubcategory";
import { SkeletonPlaceholderFavorite } from "@/screens/benefits/favorite/SkeletonPlaceholderFavorite";
import { shared } from "@/screens/benefits/sharedStyles";
import type { FavoriteId } from "@/services/benefits/types";
import { getCategories } from "@/store/benefits/categories.thunks";
import { useAppDispatch, useAppSelector } from "@/store/hooks";

export function AllCategories() {
  const dispatch = useAppDispatch();
  useLayoutEffect(() => void dispatch(getCategories()), [dispatch]);
  return (
    <BenefitFrame leftIcon="back" styleChildren={shared.page}>
      <SubcategoriesFeature />
    </BenefitFrame>
  );
}

function SubcategoriesFeature() {
  const dispatch = useAppDispatch();
  const { allCategoriesWithSubcategories, errorCategories, ...state } = useAppSelector(
    ({ categories }) => categories,
  );
  const isLoadingCategories = state.isLoadingAllCategories || state.isLoadingAssets;
  // Held here, because a refresh of the detail above draws the rows anew.
  const [openCategoryIds, setOpenCategoryIds] = useState<FavoriteId[]>([]);

  function handleCollapsibleToggle(id: FavoriteId) {
    setOpenCategoryIds((ids) =>
      ids.includes(id) ? ids.filter((one) => one !== id) : [...ids, id],
    );
  }

  if (isLoadingCategories) {
    return [1, 2, 3, 4, 5].map((place) => <SkeletonPlaceholderFavorite key={place} />);
  }
  if (errorCategories) return <Nothing preset="error" onRetry={() => dispatch(getCategories())} />;
  return allCategoriesWithSubcategories
    .filter(({ backgroundUrl }) => backgroundUrl)
    .map((category) => (
      <CollapsibleWithImage
        key={category.id}
        category={category}
        title={category.name}
        source={category.backgroundUrl}
        productIcon={category.iconUrl}
        iconStart="plus"
        iconEnd="minus"
        defaultCollapsed={!openCategoryIds.includes(category.id)}
        onToggle={() => handleCollapsibleToggle(category.id)}
        onPressSubcategory={(subcategory) => handlePressSubcategory(subcategory, category)}
      />
    ));
}
