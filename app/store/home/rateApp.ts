import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { SurveyAnswer, SurveyQuestion } from "@/services/home/types";
import { setterFor } from "@/store/setterFor";

export type RateAppStatus = "ok" | "error";

type RateAppState = {
  rateAppStatus: RateAppStatus | null;
  showToast: boolean;
  questions: SurveyQuestion[];
  answers: SurveyAnswer[];
  isLoading: boolean;
};

const initialState: RateAppState = {
  rateAppStatus: null,
  showToast: false,
  questions: [],
  answers: [],
  isLoading: false,
};

const set = setterFor<RateAppState>();

export const rateAppSlice = createSlice({
  name: "rateapp",
  initialState,
  reducers: {
    setRateAppStatus(state, { payload }: PayloadAction<RateAppStatus>) {
      state.rateAppStatus = payload;
      state.showToast = true;
    },
    resetToast(state) {
      state.showToast = false;
    },
    setQuestions: set("questions"),
    setAnswers: set("answers"),
    setIsLoading: set("isLoading"),
  },
});

export const { setRateAppStatus, resetToast, setQuestions, setAnswers, setIsLoading } =
  rateAppSlice.actions;
