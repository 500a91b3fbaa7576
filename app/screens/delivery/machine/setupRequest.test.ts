import { expect, test } from "vitest";
import { setupRequest } from "@/screens/delivery/machine/setupRequest";
import type { AddressToSave } from "@/screens/delivery/machine/types";

const address: AddressToSave = {
  street: "Belgrano",
  number: "20",
  neighborhood: "Los Robles",
  city: "Pilar",
  state: "Buenos Aires",
  postalCode: "B1629 ABC",
  country: "",
  receiverName: "",
  geoCoordinates: { latitude: -34.45, longitude: "-58.91" },
};

const closed = {
  isClosedNeighborhood: true,
  streetAndNumber: "Lote 4",
  floor: "PB",
  city: "Pilar",
};

const gated = (neighborhood: string, street: string, number: string) => ({
  gatedCommunityNeighborhood: neighborhood,
  gatedCommunityStreet: street,
  gatedCommunityNumber: number,
});

const sent = (own: Partial<AddressToSave>) =>
  JSON.parse(JSON.stringify(setupRequest({ ...address, ...own }).shippingAddress));

test("a bare address gets the defaults and nothing that it does not have", () => {
  expect(sent({})).toEqual({
    ...address,
    addressType: "residential",
    complement: "",
    postalCode: "1629",
    country: "ARG",
    receiverName: "usuario",
  });
});

test.each<[Partial<AddressToSave>, object]>([
  [{ addressName: "a1b2" }, { addressId: "a1b2" }],
  [{ complement: "6 B", floor: "2" }, { complement: "6 B" }],
  [{ floor: "2", closedNeighborhood: closed }, { complement: "2" }],
  [
    { closedNeighborhood: closed },
    { complement: "PB", gatedCommunityData: gated("Los Robles", "Lote 4", "20") },
  ],
  [
    { closedNeighborhood: { ...closed, sector: "" } },
    { isGatedCommunityData: true, gatedCommunityData: gated("Los Robles", "Lote 4", "") },
  ],
  [
    { gatedCommunityData: gated("", "Lote 9", "") },
    { isGatedCommunityData: true, gatedCommunityData: gated("", "Lote 9", "") },
  ],
])("%j is sent with %j", (own, expected) => {
  expect(sent(own)).toMatchObject(expected);
});

test("empty data of a gated community do not make an address a gated one", () => {
  expect(sent({ gatedCommunityData: gated("", "", "") })).toEqual(sent({}));
});
