import { createSlice } from "@reduxjs/toolkit";

const initialState = {
  rateAppStatus: null,
  showToast: false,
  questions: [],
  answers: [],
  isLoading: false,
};

export const rateAppSlice = createSlice({ name: "rateapp", initialState, reducers: {} });
