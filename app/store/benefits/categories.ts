import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type {
  CategoryLooks,
  FavoriteCategory,
  FavoriteSubcategory,
} from "@/services/benefits/types";
import { setterFor } from "@/store/setterFor";

type CategoriesState = {
  allCategoriesWithSubcategories: FavoriteCategory[];
  isLoadingAllCategories: boolean;
  errorCategories: boolean;
  fetchedCategories: boolean;
  selectedCategory: CategoryLooks | null;
  isLoadingAssets: boolean;
  topFavSubCategories: FavoriteSubcategory[];
  isLoadingTop5Categories: boolean;
  errorTopSubCat: boolean;
};

const initialState: CategoriesState = {
  allCategoriesWithSubcategories: [],
  isLoadingAllCategories: false,
  errorCategories: false,
  fetchedCategories: false,
  selectedCategory: null,
  isLoadingAssets: false,
  topFavSubCategories: [],
  isLoadingTop5Categories: false,
  errorTopSubCat: false,
};

const set = setterFor<CategoriesState>();

/** The categories and the ranking from which a weekly favourite is chosen. */
export const categoriesSlice = createSlice({
  name: "category",
  initialState,
  reducers: {
    setAllCategories(state, { payload }: PayloadAction<FavoriteCategory[]>) {
      state.allCategoriesWithSubcategories = payload;
      state.errorCategories = false;
      state.fetchedCategories = true;
    },
    setIsLoadingAllCategories: set("isLoadingAllCategories"),
    setErrorCategories(state, { payload }: PayloadAction<boolean>) {
      state.errorCategories = payload;
      state.fetchedCategories = false;
    },
    setFetchedCategories: set("fetchedCategories"),
    setSelectCategory: set("selectedCategory"),
    clearCategory(state) {
      state.selectedCategory = null;
    },
    setIsLoadingAssets: set("isLoadingAssets"),
    setTopSubCategories: set("topFavSubCategories"),
    setIsLoadingTop5Categories: set("isLoadingTop5Categories"),
    setErrorTop: set("errorTopSubCat"),
  },
});

export const {
  setAllCategories,
  setIsLoadingAllCategories,
  setErrorCategories,
  setFetchedCategories,
  setSelectCategory,
  clearCategory,
  setIsLoadingAssets,
  setTopSubCategories,
  setIsLoadingTop5Categories,
  setErrorTop,
} = categoriesSlice.actions;
