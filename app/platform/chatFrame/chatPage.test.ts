import { expect, test } from "vitest";
import { scriptValue, verdictOnRequest } from "@/platform/chatFrame/chatPage";

test("a value ends no script and no line, and arrives unchanged", () => {
  const value = { name: `O'Brien "</script>" \\ \u2028\u2029` };
  expect(scriptValue(value)).not.toMatch(/[<\u2028\u2029]/);
  expect(JSON.parse(scriptValue(value))).toEqual(value);
});

test.each([
  ["https://blank.example/chat", true, "load"],
  ["https://blank.example/chat#", true, "load"],
  ["about:blank", false, "load"],
  ["https://widget.example/frame", false, "load"],
  ["https://widget.example/page", undefined, "handOver"],
  ["https://widget.example/page", true, "handOver"],
  ["https://widget.example.evil.example/", false, "refuse"],
  ["https://blank.example/chat/other", undefined, "handOver"],
  ["tel:08005550199", true, "handOver"],
  ["JavaScript:alert(1)", true, "refuse"],
  ["data:text/html,hola", undefined, "refuse"],
  ["file:///data/user/0", true, "refuse"],
])("%s, for the top frame: %s", (url, isTopFrame, verdict) => {
  const own = { source: "https://blank.example/chat", widgetHost: "https://widget.example" };
  expect(verdictOnRequest({ url, isTopFrame }, own)).toBe(verdict);
});
