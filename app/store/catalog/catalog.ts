import { createSlice } from "@reduxjs/toolkit";

const noSearchResults = {
  searchResults: null,
  loadedSearchResults: false,
  errorSearchResults: false,
  loadingSearchResults: false,
};

const noSuggestions = {
  searchResultsIntelligent: null,
  loadedSearchResultsIntelligent: false,
  errorSearchResultsIntelligent: false,
  loadingSearchResultsIntelligent: false,
};

const noMegaMenu = {
  megaMenu: null,
  loadedMegaMenu: false,
  errorMegaMenu: false,
  loadingMegaMenu: false,
};

const noProduct = {
  productData: null,
  loadedProductData: false,
  errorProductData: false,
  loadingProductData: false,
};

const initialState = { ...noSearchResults, ...noSuggestions, ...noMegaMenu, ...noProduct };

export const catalogSlice = createSlice({
  name: "catalog",
  initialState,
  reducers: {
    clearSearchResults: (state) => ({ ...state, ...noSearchResults }),
    clearSearchResultsIntelligent: (state) => ({ ...state, ...noSuggestions }),
    clearMegaMenu: (state) => ({ ...state, ...noMegaMenu }),
    clearProductData: (state) => ({ ...state, ...noProduct }),
  },
});

export const {
  clearSearchResults,
  clearSearchResultsIntelligent,
  clearMegaMenu,
  clearProductData,
} = catalogSlice.actions;
