/** Goes back to the service as it came. */
export type FavoriteId = number | string;

export type FavoriteSubcategory = {
  id: FavoriteId;
  name: string;
  /** The discount and its weekly cap, both ready to show. */
  benefit: string;
  limit: string;
  /** The conditions. */
  tyc: string;
  published: boolean;
  url: string;
  iconUrl: string;
  /** Only in the ranking. */
  categoryTitle: string;
  /** Shown in place of the name when the service gives one. */
  subcategoryTitle: string;
};

/** What the detail shows of the category, recent choice or ranking entry that led to it. */
export type CategoryLooks = { name: string; url: string; iconUrl: string; categoryTitle: string };

export type FavoriteCategory = CategoryLooks & {
  id: FavoriteId;
  backgroundUrl: string;
  subcategories: FavoriteSubcategory[];
};

export type RecentFavorite = CategoryLooks & {
  subcategory: FavoriteSubcategory;
  backgroundUrl: string;
  isEcommerce: boolean;
};

export type ChosenFavorite = FavoriteSubcategory & {
  /** What is left of the weekly cap, in pesos; empty when nothing is. */
  promoVarsData: { value: string };
  /** The service alone decides this; it is never worked out from the dates. */
  isValid: boolean;
  dateSelected: string;
  expirationDate: string;
};

/** An account whose discount the user may use. */
export type Beneficiary = { id: number | string; name: string; dni: string };

/** Its day as "2025-03-09", and its digits. */
export type EmployeeToken = { fechaToken: string; numeroToken: string };
