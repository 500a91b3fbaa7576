import { expect, test } from "vitest";
import { isPageAddress } from "@/platform/webView/pageAddress";

test.each([
  ["https://www.norvale.example/promociones", true],
  ["HTTPS://www.norvale.example", true],
  [`${location.origin}/web/norvale`, true],
  [`${location.origin}.evil.example/`, false],
  ["http://www.norvale.example/", false],
  ["https://", false],
  ["file:///data/user/0/shared_prefs", false],
  ["javascript:alert(1)", false],
  ["", false],
])("the web view loads %s: %s", (address, isLoaded) => {
  expect(isPageAddress(address)).toBe(isLoaded);
});
