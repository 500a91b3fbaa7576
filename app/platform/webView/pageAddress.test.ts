import { expect, test } from "vitest";
import { isPageAddress, verdictOn } from "@/platform/webView/pageAddress";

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

test.each([
  ["https://bank.example/3ds", true, "load"],
  ["http://bank.example/3ds", true, "load"],
  ["https://wallet.example/checkout", false, "stay"],
  ["mercadopago://pay", false, "stay"],
  ["tel:08005550199", true, "handOver"],
  ["javascript:alert(1)", true, "handOver"],
])("%s with the caller's answer %s: %s", (address, answer, verdict) => {
  expect(verdictOn(address, () => answer)).toBe(verdict);
});
