import { createSlice } from "@reduxjs/toolkit";

const initialState = {
  surveyById: [],
  activeSurvey: null,
  questions: [],
  answers: [],
  isLoadingSurvey: false,
  hasRespondedToSurvey: false,
  fetchedSurvey: false,
  errorSurvey: null,
};

export const surveySlice = createSlice({ name: "survey", initialState, reducers: {} });
