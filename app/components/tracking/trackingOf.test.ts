import { expect, it, vi } from "vitest";
import { trackingOf } from "@/components/tracking/trackingOf";
import { readOverview } from "@/services/tracking/readOverview";

vi.mock("react-native-svg", () => ({}));

function track(trackingType: string, trackingStatus?: string, shippingData?: object) {
  const order = { orderId: 7, shippingData };
  return readOverview([null, {}, { trackingType, trackingStatus, order }]).map(trackingOf)[0];
}

it.each([
  ["DELIVERY_IMMEDIATE", "DELIVERY_IN_TRANSIT", "onWay", 2, 66.67],
  ["DELIVERY_IMMEDIATE", "PENDING_DISPATCH", "driver_assigned", 0, 25],
  ["DELIVERY_IMMEDIATE", "COMPLETED", "delivered", 2, 100],
  ["DELIVERY_SCHEDULED_ELECTRO", "PENDING_DISPATCH", "driver_assigned", 3, 100],
  ["DELIVERY_SCHEDULED_FOOD", "ORDER_IN_PROCESS", "preparation", 1, 50],
  ["PICKUP_SCHEDULED_FOOD", "PICKUP_IN_TRANSIT", "onWay", 0, 25],
  ["PICKUP_IMMEDIATE", "RESCHEDULED", "canceled", 2, 100],
  ["EXTERNAL", "EXTERNAL_SELLER", "confirmedExternal", 1, 100],
  ["EXTERNAL", "constructor", "confirmed", 0, 25],
  ["EXTERNAL", undefined, "error", -1, 0],
  ["BY_DRONE", "COMPLETED", "delivered", 0, 0],
])("%s at %s is %s, on step %d, at %d %%", (type, code, normalizedStatus, currentStep, percent) => {
  expect(track(type, code)).toMatchObject({
    normalizedStatus,
    currentStep,
    progressPercentage: expect.closeTo(percent),
  });
});

it.each([
  ["EXTERNAL", { address: { street: "Oroño", number: 12, city: "Rosario" } }, "Oroño 12, Rosario"],
  ["EXTERNAL", { address: { street: "Oroño", state: "Santa Fe" } }, "Santa Fe"],
  ["EXTERNAL", undefined, ""],
  ["PICKUP_IMMEDIATE", { pickupPoint: { address: "Mitre 5", name: "Rauda" } }, "Mitre 5"],
  ["PICKUP_IMMEDIATE", { pickupPoint: { address: { street: "Mitre" }, name: "Rauda" } }, "Rauda"],
  ["PICKUP_IMMEDIATE", {}, "Punto de retiro"],
])("the place of %s with %j is %j", (type, shippingData, place) => {
  expect(track(type, "ORDER_RECEIVED", shippingData)?.place).toBe(place);
});

it.each(["COMPLETED", "CANCELED", "AVAILABLE_IN_PICKUP"])("%s can't be late", (code) => {
  const shippingData = { shippingEstimateDate: "2020-01-01T10:00:00-03:00" };
  expect(track("PICKUP_IMMEDIATE", code, shippingData)?.awaitedAt).toBe("");
});
