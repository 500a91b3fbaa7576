import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { Survey, SurveyAnswer, SurveyQuestion } from "@/services/home/types";
import { setterFor } from "@/store/setterFor";

type SurveyState = {
  surveyById: Survey[];
  activeSurvey: Survey | null;
  questions: SurveyQuestion[];
  /** The answers that the first question offers. The app asks no other question. */
  answers: SurveyAnswer[];
  isLoadingSurvey: boolean;
  hasRespondedToSurvey: boolean;
  fetchedSurvey: boolean;
  errorSurvey: string | null;
};

const initialState: SurveyState = {
  surveyById: [],
  activeSurvey: null,
  questions: [],
  answers: [],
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
      state.questions = payload.questions;
      state.hasRespondedToSurvey = false;
      state.fetchedSurvey = true;
    },
    setQuestions: set("questions"),
    setAnswers: set("answers"),
    setIsLoadingSurvey: set("isLoadingSurvey"),
    setSurveyError: set("errorSurvey"),
    addUserResponse(state) {
      state.hasRespondedToSurvey = true;
    },
    setSurveys: set("surveyById"),
    addSurvey(state, { payload }: PayloadAction<Survey>) {
      const place = state.surveyById.findIndex(({ id }) => id === payload.id);
      if (place < 0) state.surveyById.push(payload);
      else state.surveyById[place] = payload;
    },
    /** Keeps `fetchedSurvey`, so that the survey is not fetched again. */
    resetSurveyState(state) {
      state.activeSurvey = null;
      state.questions = [];
      state.isLoadingSurvey = false;
      state.hasRespondedToSurvey = false;
    },
  },
});

export const {
  setActiveSurvey,
  setQuestions,
  setAnswers,
  setIsLoadingSurvey,
  setSurveyError,
  addUserResponse,
  setSurveys,
  addSurvey,
  resetSurveyState,
} = surveySlice.actions;
