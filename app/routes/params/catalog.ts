export type CatalogRoutes = {
  PLP: { activateSearch?: boolean | null; carouselTitle?: string } | undefined;
  Filter: undefined;
  ProductDetail: { productId: string; itemId?: string };
};

export type CatalogTabs = {
  MegaMenu: { selectedCategoryId?: string } | undefined;
};
