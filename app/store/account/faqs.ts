import { createSlice } from "@reduxjs/toolkit";

const initialState = {
  faqsCategories: [],
  loadedCategories: false,
  errorCategories: false,
  filteredQuestions: [],
  loadedQuestions: false,
  handleSearch: false,
  searchedQuestion: "",
};

export const faqsSlice = createSlice({ name: "faqs", initialState, reducers: {} });
