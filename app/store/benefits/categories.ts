import { createSlice } from "@reduxjs/toolkit";

const initialState = {
  isLoadingAllCategories: false,
  allCategoriesWithSubcategories: [],
  selectedCategory: null,
  errorCategories: false,
  fetchedCategories: false,
  isLoadingAssets: false,
  errorTopSubCat: false,
  isLoadingTop5Categories: false,
  topFavSubCategories: [],
};

export const categoriesSlice = createSlice({ name: "category", initialState, reducers: {} });
