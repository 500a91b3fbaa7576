import { createSlice } from "@reduxjs/toolkit";
import type { FavoriteCategory, FavoriteSubcategory } from "@/services/benefits/types";
import { setterFor } from "@/store/setterFor";

type CategoriesState = {
  allCategoriesWithSubcategories: FavoriteCategory[];
  isLoadingAllCategories: boolean;
  errorCategories: boolean;
  /** The ranking of the most chosen subcategories. */
  topFavSubCategories: FavoriteSubcategory[];
  isLoadingTop5Categories: boolean;
  errorTopSubCat: boolean;
};

const initialState: CategoriesState = {
  allCategoriesWithSubcategories: [],
  isLoadingAllCategories: false,
  errorCategories: false,
  topFavSubCategories: [],
  isLoadingTop5Categories: false,
  errorTopSubCat: false,
};

const set = setterFor<CategoriesState>();

/** What a weekly favourite is chosen from. */
export const categoriesSlice = createSlice({
  name: "category",
  initialState,
  reducers: {
    setAllCategories: set("allCategoriesWithSubcategories"),
    setIsLoadingAllCategories: set("isLoadingAllCategories"),
    setErrorCategories: set("errorCategories"),
    setTopSubCategories: set("topFavSubCategories"),
    setIsLoadingTop5Categories: set("isLoadingTop5Categories"),
    setErrorTop: set("errorTopSubCat"),
  },
});

export const {
  setAllCategories,
  setIsLoadingAllCategories,
  setErrorCategories,
  setTopSubCategories,
  setIsLoadingTop5Categories,
  setErrorTop,
} = categoriesSlice.actions;
