import { expect, test } from "vitest";
import type { Survey } from "@/services/home/types";
import { addSurvey, surveySlice } from "@/store/home/survey";

test("a survey that is added takes the place of the one with its id", () => {
  const named = (id: string, question: string): Survey => ({
    id,
    questions: [{ id, surveyId: id, question, answers: [] }],
  });
  const surveys = [named("1", "¿Qué tal?"), named("2", "¿Y hoy?"), named("1", "¿Cómo te fue?")];
  const state = surveys.map(addSurvey).reduce(surveySlice.reducer, undefined);
  expect(state?.surveyById).toEqual([surveys[2], surveys[1]]);
});
