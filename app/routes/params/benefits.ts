import type { CategoryLooks, FavoriteId, FavoriteSubcategory } from "@/services/benefits/types";

export type FavoriteDetail = { subcategory: FavoriteSubcategory; category?: CategoryLooks };

/** The parameters are optional: a push message opens a route by its name alone. */
export type BenefitsRoutes = {
  FavoriteCategories: { stepper?: unknown } | undefined;
  FavoriteList: { categoryId: FavoriteId } | undefined;
  FavoriteDetail: FavoriteDetail | undefined;
  FavoriteSuccess: undefined;
  /** A new `linkedAt` makes the open screen read the favourite again. */
  FavoriteBalance: { linkedAt: number } | undefined;
  AllCategories: undefined;
  EmployeeDiscountScreen: undefined;
  EmployeeDiscountListScreen: undefined;
};
