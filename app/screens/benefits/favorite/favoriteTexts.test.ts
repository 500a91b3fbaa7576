import { expect, it } from "vitest";
import { lastDayOfWeek, rankingTitle } from "@/screens/benefits/favorite/favoriteTexts";

it.each([
  ["2025-05-12T00:00:00-03:00", "18/05/25"],
  ["2025-05-18T23:59:00-03:00", "18/05/25"],
  ["2025-05-19T00:00:00-03:00", "25/05/25"],
  ["2025-12-29T12:00:00-03:00", "04/01/26"],
])("a favourite chosen at %s lasts until %s", (time, lastDay) => {
  expect(lastDayOfWeek(new Date(time))).toBe(lastDay);
});

it.each([
  ["Carne vacuna", "Carne vacuna", 18],
  ["Té y galletas", "Té y\ngalletas", 18],
  ["Aceites y vinagres", "Aceites\ny vinagres", 18],
  ["Pañales y toallitas", "Pañales\ny toallitas", 14],
  ["Electrodomésticos", "Electrodomésticos", 18],
])("breaks and sizes the title %j", (title, text, fontSize) => {
  expect(rankingTitle(title)).toEqual({ text, fontSize });
});
