import { RateAppApi } from "@/services/home/RateAppApi";
import { SurveyApi } from "@/services/home/SurveyApi";
import type { Survey, SurveyResponse } from "@/services/home/types";
import { setIsLoading } from "@/store/core/app";
import { type RateAppStatus, setRateAppStatus } from "@/store/home/rateApp";
import {
  addUserResponse,
  setActiveSurvey,
  setAnswers,
  setIsLoadingSurvey,
  setSurveyError,
} from "@/store/home/survey";
import type { AppThunk } from "@/store/store";

export function fetchActiveSurvey(): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    if (getState().survey.fetchedSurvey) return;
    dispatch(setIsLoadingSurvey(true));
    const result = await new SurveyApi().getSurveyStatus();
    if (result.kind !== "ok") dispatch(setSurveyError("Error fetching active survey."));
    else if (!result.data) dispatch(setSurveyError("No survey is active."));
    else dispatch(takeSurvey(result.data));
    dispatch(setIsLoadingSurvey(false));
  };
}

function takeSurvey(survey: Survey): AppThunk {
  return (dispatch) => {
    dispatch(setActiveSurvey(survey));
    const [first] = survey.questions;
    dispatch(first ? setAnswers(first.answers) : setSurveyError("The survey has no question."));
  };
}

export function sendRateAppForm(response: SurveyResponse): AppThunk<Promise<RateAppStatus>> {
  return async (dispatch) => {
    dispatch(setIsLoading(true));
    const { kind } = await new RateAppApi().rateApp(response);
    const status = kind === "ok" ? "ok" : "error";
    dispatch(setRateAppStatus(status));
    if (status === "ok") dispatch(addUserResponse());
    dispatch(setIsLoading(false));
    return status;
  };
}
