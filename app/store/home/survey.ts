import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { Survey } from "@/services/home/types";
import { setterFor } from "@/store/setterFor";

type SurveyState = {
  activeSurvey: Survey | null;
  isLoadingSurvey: boolean;
  /** The back end has accepted a response. */
  hasRespondedToSurvey: boolean;
  fetchedSurvey: boolean;
  errorSurvey: string | null;
};

const initialState: SurveyState = {
  activeSurvey: null,
  isLoadingSurvey: false,
  hasRespondedToSurvey: false,
  fetchedSurvey: false,
  errorSurvey: null,
};

const set = setterFor<SurveyState>();

export const surveySlice = createSlice({
  name: "survey",
  initialState,
  reducers: {
    setActiveSurvey(state, { payload }: PayloadAction<Survey>) {
      state.activeSurvey = payload;
      state.hasRespondedToSurvey = false;
      state.fetchedSurvey = true;
    },
    setIsLoadingSurvey: set("isLoadingSurvey"),
    setSurveyError: set("errorSurvey"),
    addUserResponse(state) {
      state.hasRespondedToSurvey = true;
    },
  },
});

export const { setActiveSurvey, setIsLoadingSurvey, setSurveyError, addUserResponse } =
  surveySlice.actions;
