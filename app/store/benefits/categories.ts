import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { FavoriteCategory, FavoriteSubcategory } from "@/services/benefits/types";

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

/** What a weekly favourite is chosen from. */
export const categoriesSlice = createSlice({
  name: "category",
  initialState,
  reducers: {
    setAllCategories(state, { payload }: PayloadAction<FavoriteCategory[]>) {
      state.allCategoriesWithSubcategories = payload;
    },
    setIsLoadingAllCategories(state, { payload }: PayloadAction<boolean>) {
      state.isLoadingAllCategories = payload;
    },
    setErrorCategories(state, { payload }: PayloadAction<boolean>) {
      state.errorCategories = payload;
    },
    setTopSubCategories(state, { payload }: PayloadAction<FavoriteSubcategory[]>) {
      state.topFavSubCategories = payload;
    },
    setIsLoadingTop5Categories(state, { payload }: PayloadAction<boolean>) {
      state.isLoadingTop5Categories = payload;
    },
    setErrorTop(state, { payload }: PayloadAction<boolean>) {
      state.errorTopSubCat = payload;
    },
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
