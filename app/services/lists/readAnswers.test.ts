import { expect, test } from "vitest";
import { readItems } from "@/services/lists/readAnswers";

test("a list's products stay in the order in which they were added", () => {
  const documents = Object.entries({ Pan: 200, Yerba: undefined, Leche: 100 }).map(
    ([name, seconds]) => ({ id: name, fields: { name, createdAt: seconds && { seconds } } }),
  );
  expect(readItems(documents).map(({ name }) => name)).toEqual(["Leche", "Pan", "Yerba"]);
});
