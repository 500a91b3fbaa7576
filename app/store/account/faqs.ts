import { createSlice } from "@reduxjs/toolkit";
import type { FaqCategory } from "@/services/faqs/types";
import { setterFor } from "@/store/setterFor";

const none: FaqCategory[] = [];

const initialState = {
  faqsCategories: none,
  /** A load has ended, well or not. */
  loadedCategories: false,
  errorCategories: false,
};

const set = setterFor<typeof initialState>();

export const faqsSlice = createSlice({
  name: "faqs",
  initialState,
  reducers: {
    setCategories: set("faqsCategories"),
    setLoaderCategories: set("loadedCategories"),
    setErrorCategories: set("errorCategories"),
  },
});

export const { setCategories, setLoaderCategories, setErrorCategories } = faqsSlice.actions;
