import { expect, test } from "vitest";
import { searchQuestions } from "@/screens/account/questions/searchQuestions";

const categories = [["¿Cuánto sale el Envío?", "El envio no llegó"], ["¿Y si es un niño?"]].map(
  (texts, id) => ({
    id,
    name: "",
    questions: texts.map((question, order) => ({ id: order, question, answer: "envío", order })),
  }),
);

test.each([
  ["ENVÍO", [["¿Cuánto sale el Envío?", "El envio no llegó"]]],
  ["envio ", [["El envio no llegó"]]],
  ["nino", [["¿Y si es un niño?"]]],
  ["o?", [["¿Cuánto sale el Envío?"], ["¿Y si es un niño?"]]],
  [".*", []],
])("%j", (text, found) => {
  const result = searchQuestions(categories, text);
  expect(result.map(({ questions }) => questions.map(({ question }) => question))).toEqual(found);
});
