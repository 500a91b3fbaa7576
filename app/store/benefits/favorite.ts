import { createSlice } from "@reduxjs/toolkit";

const initialState = {
  favorite: null,
  fetchedFavorite: false,
  errorFavorite: false,
  categories: null,
  favorites: [],
  benefit: null,
  isLoadingBenefit: false,
  selected: false,
  selectedCategory: null,
  errorCategories: false,
  fetchedCategories: false,
  fetchedFavorites: false,
  errorFavorites: false,
  errorLinking: false,
  recentFavorites: [],
  isLoadingRecentFavorites: false,
  favoriteActivationError: null,
};

export const favoriteSlice = createSlice({
  name: "favorite",
  initialState,
  reducers: {},
});
