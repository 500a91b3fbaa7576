import { createSlice } from "@reduxjs/toolkit";
import type { FaqCategory } from "@/services/faqs/types";
import { setterFor } from "@/store/setterFor";

const none: FaqCategory[] = [];

const initialState = {
  faqsCategories: none,
  /** The last load has ended, with or without success. */
  loadedCategories: false,
  errorCategories: false,
  /** The categories with only those questions that hold the searched text. */
  filteredQuestions: none,
  /** The last search has ended. */
  loadedQuestions: false,
  /** A search was started and not cleared since. */
  handleSearch: false,
  searchedQuestion: "",
};

const set = setterFor<typeof initialState>();

export const faqsSlice = createSlice({
  name: "faqs",
  initialState,
  reducers: {
    setCategories: set("faqsCategories"),
    setLoaderCategories: set("loadedCategories"),
    setErrorCategories: set("errorCategories"),
    setFilteredQuestions: set("filteredQuestions"),
    setLoaderQuestions: set("loadedQuestions"),
    setHandleSearch: set("handleSearch"),
    setSearchedQuestion: set("searchedQuestion"),
  },
});

export const {
  setCategories,
  setLoaderCategories,
  setErrorCategories,
  setFilteredQuestions,
  setLoaderQuestions,
  setHandleSearch,
  setSearchedQuestion,
} = faqsSlice.actions;
