import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { FaqCategory } from "@/services/faqs/types";

const none: FaqCategory[] = [];

const initialState = {
  faqsCategories: none,
  /** A load has ended, well or not. */
  loadedCategories: false,
  errorCategories: false,
};

export const faqsSlice = createSlice({
  name: "faqs",
  initialState,
  reducers: {
    setCategories(state, { payload }: PayloadAction<FaqCategory[]>) {
      state.faqsCategories = payload;
    },
    setLoaderCategories(state, { payload }: PayloadAction<boolean>) {
      state.loadedCategories = payload;
    },
    setErrorCategories(state, { payload }: PayloadAction<boolean>) {
      state.errorCategories = payload;
    },
  },
});

export const { setCategories, setLoaderCategories, setErrorCategories } = faqsSlice.actions;
