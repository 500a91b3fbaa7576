import { expect, test } from "vitest";
import { parseOrderForm } from "@/services/cart/parse";
import { transformOrderFormForWebSocket } from "@/services/cartSync/transformOrderFormForWebSocket";

function sent(cart: object) {
  const payload = JSON.parse(JSON.stringify(transformOrderFormForWebSocket(parseOrderForm(cart))));
  const [region, checkout] = payload.customData.customApps;
  return { ...payload, region: region.fields, checkout: checkout.fields };
}

test("a cart without any part is sent whole, with defaults", () => {
  const { shipping, region, checkout, clientProfileData } = sent({ regionCustomData: null });
  expect(shipping.selectedAddress).toMatchObject({ country: "ARG", geoCoordinates: [] });
  expect(clientProfileData).toMatchObject({ documentType: "DNI", phone: null });
  expect(region).toMatchObject({ addedAddresses: "[]", regionId: "null", salesChannel: "1" });
  expect(Object.keys(checkout)).toHaveLength(35);
  expect(new Set(Object.values(checkout))).toEqual(new Set(["null", "false"]));
});

test("an address takes three forms, each with the longitude first", () => {
  const geoCoordinates = { latitude: "-34.6", longitude: "oeste" };
  const address = { addressName: "Casa", city: "Lanús", receiverName: "", geoCoordinates };
  const { shipping, region } = sent({
    shippingAddresses: [address],
    regionCustomData: { shippingAddress: { city: "Rosario" }, addedAddresses: [address] },
  });
  expect(shipping.selectedAddress).toMatchObject({ addressId: "Casa", geoCoordinates: [0, -34.6] });
  expect(region.selectedAddress).toBe(
    '{"addressType":"residential","receiverName":null,"addressId":"Casa","isDisposable":true,"postalCode":"","city":"Lanús","state":"","country":"ARG","street":"","number":"","neighborhood":"","complement":"","geoCoordinates":[0,-34.6]}',
  );
  expect(region.addedAddresses).toBe(
    '[{"addressType":"residential","addressId":"Casa","city":"Lanús","complement":"","country":"ARG","geoCoordinate":[0,-34.6],"isGatedCommunityData":false,"neighborhood":"Lanús","number":"","postalCode":"","receiverName":null,"state":"","street":"","reference":""}]',
  );
});

test.each([
  ["3", 3],
  [1.5, 1.5],
  ["tres", null],
  [undefined, 0],
])("the quantity %s is sent as %s", (quantity, expected) => {
  expect(sent({ items: [{ quantity }] }).items[0].quantity).toBe(expected);
});

test.each([
  ["IMMEDIATE", "SCHEDULED", "3"],
  [undefined, "IMMEDIATE", "3"],
  ["7", "SCHEDULED", "7"],
])("the region's channel %s and the cart's %s give %s", (ofRegion, salesChannel, code) => {
  const cart = { salesChannel, regionCustomData: { salesChannel: ofRegion } };
  expect(sent(cart).region.salesChannel).toBe(code);
});

test("checkout fields of any type become texts", () => {
  const checkoutCustomData = { customerGroups: ["a", "b"], returnablesPrice: 0, loyaltyClient: 1 };
  expect(sent({ checkoutCustomData }).checkout).toMatchObject({
    cliente_grupos: "a,b",
    returnablesPrice: "0",
    clienteFidelizado: "true",
  });
});
