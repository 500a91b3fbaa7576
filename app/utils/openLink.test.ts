import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { inAppBrowser } from "@/platform/inAppBrowser";
import { links } from "@/platform/links";
import { openLink } from "@/utils/openLink";

const page = "https://minorvale.example/registro";
let steps: string[] = [];

beforeEach(() => {
  steps = [];
  vi.useFakeTimers();
  vi.spyOn(console, "error").mockImplementation(() => {});
  vi.spyOn(console, "warn").mockImplementation(() => {});
  vi.spyOn(inAppBrowser, "close").mockRejectedValue(new Error("None is open"));
  vi.spyOn(links, "open").mockImplementation(async (address) => {
    steps.push(`outside ${address}`);
  });
});
afterEach(() => {
  vi.restoreAllMocks();
  vi.useRealTimers();
});

test.each([
  ["a browser over the app", page, true, true, [`inside ${page}`]],
  ["no such browser", page, false, true, [`outside ${page}`]],
  ["one that fails", page, true, false, [`outside ${page}`]],
  ["a phone number", "tel:08005550199", true, true, ["outside tel:08005550199"]],
  ["an address of another kind", "javascript:alert(1)", true, true, []],
])("%s", async (_, address, isAvailable, works, expected) => {
  vi.spyOn(inAppBrowser, "isAvailable").mockResolvedValue(isAvailable);
  vi.spyOn(inAppBrowser, "open").mockImplementation(async (opened) => {
    if (!works) throw new Error("Could not open");
    steps.push(`inside ${opened}`);
  });
  const opening = openLink(address);
  await vi.runAllTimersAsync();
  await opening;
  expect(steps).toEqual(expected);
});
