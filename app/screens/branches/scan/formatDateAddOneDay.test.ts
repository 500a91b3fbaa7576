import { expect, test } from "vitest";
import { formatDateAddOneDay } from "@/screens/branches/scan/formatDateAddOneDay";

test.each([
  ["2026-03-31", "31/03"],
  ["2026-12-31T12:00:00-03:00", "01/01"],
  ["", ""],
  ["pronto", ""],
])("the day %j is shown as %j", (value, shown) => {
  expect(formatDateAddOneDay(value)).toBe(shown);
});
