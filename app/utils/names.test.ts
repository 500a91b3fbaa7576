import { expect, test } from "vitest";
import { titleCase } from "./names";

test.each([
  ["ana  MARÍA", "Ana  María"],
  ["ñusta de LOS ángeles", "Ñusta De Los Ángeles"],
  ["", ""],
])("%j becomes %j", (name, shown) => {
  expect(titleCase(name)).toBe(shown);
});
