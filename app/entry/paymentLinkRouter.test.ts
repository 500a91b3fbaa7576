import { beforeEach, expect, test, vi } from "vitest";
import { followPendingLink, handleCheckoutDeepLink } from "@/entry/paymentLinkRouter";
import { navigate, navigationRef } from "@/navigation/ref";
import { setAuth } from "@/store/core/auth";
import { store } from "@/store/store";

vi.mock("@/navigation/ref", () => ({
  navigate: vi.fn(),
  navigationRef: { isReady: () => true, getCurrentRoute: vi.fn() },
}));

const callback = (status: string) => `https://pay.example/checkout/gatewayCallback/7/${status}`;
const placed = (order: string) => `https://shop.example/checkout/orderPlaced/${order}`;

const verifies = (orderId: string) => ["PaymentVerifying", { orderId }];
const pays = ["Commerce", { screen: "Payment" }];

beforeEach(() => {
  localStorage.clear();
  vi.mocked(navigate).mockClear();
  store.dispatch(setAuth(true));
});

test.each([
  [callback("approved"), undefined, verifies("7")],
  [callback("approved"), { name: "Home" }, verifies("7")],
  [callback("approved"), { name: "PaymentVerifying" }, undefined],
  [callback("approved"), { name: "PaymentSuccess" }, undefined],
  [callback("approved"), { name: "PaymentSuccess", params: { orderId: "7" } }, undefined],
  [callback("approved"), { name: "PaymentSuccess", params: { orderId: "8" } }, verifies("7")],
  [callback("rejected"), { name: "PaymentVerifying" }, pays],
  [placed(""), { name: "Home" }, undefined],
  [placed("?og=7"), { name: "PaymentVerifying" }, verifies("7")],
  // The order was placed a moment ago: its callback adds nothing.
  [callback("approved"), { name: "Home" }, undefined],
  ["https://shop.example/checkout/cart?og=7", { name: "Home" }, undefined],
])("%s on %j leads to %j", async (url, route, destination) => {
  vi.mocked(navigationRef.getCurrentRoute).mockReturnValue(route && { key: "", ...route });
  await handleCheckoutDeepLink(url);
  expect(vi.mocked(navigate).mock.calls).toEqual(destination ? [destination] : []);
});

test("of several links that come before the sign-in the last one counts", async () => {
  vi.useFakeTimers();
  store.dispatch(setAuth(false));
  await handleCheckoutDeepLink(placed("?og=20"));
  await handleCheckoutDeepLink(callback("canceled"));
  await followPendingLink();
  store.dispatch(setAuth(true));
  await followPendingLink();
  await followPendingLink();
  expect(navigate).not.toHaveBeenCalled();
  vi.advanceTimersByTime(500);
  expect(vi.mocked(navigate).mock.calls).toEqual([pays]);
  vi.useRealTimers();
});
