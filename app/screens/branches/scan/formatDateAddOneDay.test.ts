import { afterEach, expect, test, vi } from "vitest";
import { formatDateAddOneDay } from "@/screens/branches/scan/formatDateAddOneDay";

afterEach(() => vi.unstubAllEnvs());

test("a phone set to another zone shows Argentina's day", () => {
  vi.stubEnv("TZ", "Europe/Madrid");
  expect(formatDateAddOneDay("2026-03-31")).toBe("31/03");
  expect(formatDateAddOneDay("2026-03-30T00:00:00")).toBe("31/03");
});

test.each([
  ["2026-03-31", "31/03"],
  ["2026-12-31T12:00:00-03:00", "01/01"],
  ["", ""],
  ["pronto", ""],
])("the day %j is shown as %j", (value, shown) => {
  expect(formatDateAddOneDay(value)).toBe(shown);
});
