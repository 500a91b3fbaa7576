import type { RATE_TYPES } from "@/config/constants/rateTypes";

export type StoreBanner = {
  id: string;
  fileName: string;
  urlImage: string;
  /** An address outside the app, which opens instead of the section. */
  url: string;
  section?: { path: string };
};

/** The server's id, which is sent back unchanged: a number must stay a number. */
export type SurveyId = number | string;

export type SurveyAnswer = { answer: string };

export type SurveyQuestion = {
  id: SurveyId;
  surveyId: SurveyId;
  question: string;
  answers: SurveyAnswer[];
};

export type Survey = { id: string; questions: SurveyQuestion[] };

export type RateType = (typeof RATE_TYPES)[keyof typeof RATE_TYPES];

export type SurveyResponse = {
  comment?: string;
  answer: RateType;
  questionId: SurveyId;
  surveyId: SurveyId;
};

export type InformativePopUp = {
  pop_id: string;
  pop_title: string;
  pop_description: string;
  icon?: { url: string };
};
