import { expect, test } from "vitest";
import {
  extractOrderId,
  isGatewayCallbackFailureUrl,
  isGatewayCallbackNonFailureUrl,
  isOrderPlacedUrl,
} from "@/utils/paymentLinks";

const CALLBACK = "https://pay.example/checkout/gatewayCallback";
const PLACED = "https://shop.example/checkout/orderPlaced/";

test.each([
  { url: `${CALLBACK}/991/REJECTED?x=1`, kind: "failure", order: "991" },
  { url: "app://x/Checkout/GATEWAYCALLBACK/Ab-1/canceled#end", kind: "failure", order: "Ab-1" },
  { url: `${CALLBACK}/991/cancelled`, kind: "other", order: "991" },
  { url: `${CALLBACK}/991/approved?og=5`, kind: "other", order: "991" },
  { url: `${CALLBACK}/991/?og=7`, kind: "none", order: "7" },
  { url: `${PLACED}?og=12%2D3`, kind: "placed", order: "12%2D3" },
  { url: `${PLACED}?blog=1&OG=2&og=&returnUrl=%3Fog%3D9`, kind: "placed", order: "9" },
  {
    url: "https://pay.example/?returnUrl=https%3A%2F%2Fshop%2Fcheckout%2ForderPlaced%2F%3Fog%3D555",
    kind: "placed",
    order: "555",
  },
  { url: "https://pay.example/?returnUrl=%", kind: "none", order: null },
  {
    url: "https://pay.example/?returnUrl=x%2fcheckout%2forderPlaced%2f",
    kind: "none",
    order: null,
  },
  { url: "", kind: "none", order: null },
])("$url: $kind, order $order", ({ url, kind, order }) => {
  expect(isGatewayCallbackFailureUrl(url)).toBe(kind === "failure");
  expect(isGatewayCallbackNonFailureUrl(url)).toBe(kind === "other");
  expect(isOrderPlacedUrl(url)).toBe(kind === "placed");
  expect(extractOrderId(url)).toBe(order);
});
