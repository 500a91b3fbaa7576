import { expect, test } from "vitest";
import { paymentStepOf } from "@/screens/checkout/payment/paymentStepOf";

const HOST = "wallet.example";

test.each([
  [`https://${HOST}/checkout/gatewayCallback/7/rejected`, HOST, "failure"],
  [`https://${HOST}/checkout?id=7`, HOST, "providerPage"],
  [`intent://${HOST}/checkout`, HOST, "providerPage"],
  ["meli://pay", HOST, "providerApp"],
  ["https://shop.example/checkout/gatewayCallback/7/approved", HOST, "page"],
  ["https://shop.example/checkout/orderPlaced?og=7", "", "page"],
])("%s with the provider at '%s' is a %s", (address, host, step) => {
  expect(paymentStepOf(address, host)).toBe(step);
});
