import { RateAppApi } from "@/services/home/RateAppApi";
import { SurveyApi } from "@/services/home/SurveyApi";
import type { SurveyResponse } from "@/services/home/types";
import { setIsLoading } from "@/store/core/app";
import { type RateAppStatus, setRateAppStatus } from "@/store/home/rateApp";
import {
  addUserResponse,
  setActiveSurvey,
  setIsLoadingSurvey,
  setSurveyError,
} from "@/store/home/survey";
import type { AppThunk } from "@/store/store";

/** A survey that was fetched stays for as long as the app runs. */
export function fetchActiveSurvey(): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    if (getState().survey.fetchedSurvey) return;
    dispatch(setIsLoadingSurvey(true));
    const result = await new SurveyApi().getSurveyStatus();
    if (result.kind !== "ok") dispatch(setSurveyError("Error fetching active survey."));
    else if (result.data) dispatch(setActiveSurvey(result.data));
    dispatch(setIsLoadingSurvey(false));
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
