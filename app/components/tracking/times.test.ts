import { expect, it } from "vitest";
import { formatDeliveryTime, formatDeliveryTimeInHome, formatTimestamp } from "./times";

it.each([
  [
    "2026-03-05T23:30:59.9999999-03:00",
    ["5 mar, 23:30", "Jueves, 5 de marzo, sobre las 23:30 hs", "05/03 - 23:30hs"],
  ],
  [
    "2026-09-01T01:05:00Z",
    ["31 ago, 22:05", "Lunes, 31 de agosto, sobre las 01:05 hs", "01/09 - 01:05hs"],
  ],
  [
    "2026-09-02T09:00:00",
    ["2 sep, 09:00", "Miércoles, 2 de septiembre, sobre las 09:00 hs", "02/09 - 09:00hs"],
  ],
  ["a confirmar", ["a confirmar", "a confirmar", "a confirmar"]],
  ["", ["", "", ""]],
])("writes %j", (text, written) => {
  const formats = [formatTimestamp, formatDeliveryTime, formatDeliveryTimeInHome];
  expect(formats.map((format) => format(text))).toEqual(written);
});
