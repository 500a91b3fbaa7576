export type BenefitsRoutes = {
  FavoriteCategories: { stepper?: unknown } | undefined;
  FavoriteList: { categoryId: number | string };
  FavoriteDetail: { subcategory: unknown; category?: unknown };
  FavoriteSuccess: undefined;
  FavoriteBalance: undefined;
  AllCategories: undefined;
  EmployeeDiscountScreen: undefined;
  EmployeeDiscountListScreen: undefined;
};
