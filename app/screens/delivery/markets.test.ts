import { expect, test } from "vitest";
import {
  chosenOnMap,
  chosenPreviousStore,
  previousStoreToMarket,
  transformPickupPointToMarket,
} from "@/screens/delivery/markets";
import type { PickupPoint } from "@/services/delivery/types";

const point: PickupPoint = {
  id: 7,
  name: "Rauda Olivos",
  storeType: "Rauda",
  distanceInKm: 0,
  isFood: true,
  isElectro: false,
  pickupToday: true,
  address: {
    addressId: "a7",
    street: "Maipú",
    number: "2300",
    complement: "",
    neighborhood: "",
    city: "Olivos",
    state: "Provincia de Buenos Aires",
    postalCode: "B1636ABC",
    country: "",
    receiverName: "",
  },
};

test("a point of the map is cleaned for the service, an earlier store goes back as it came", () => {
  const common = {
    country: "ARG",
    neighborhood: null,
    geoCoordinates: { longitude: "", latitude: "" },
  };
  expect(chosenOnMap(point, "Ana")).toMatchObject({
    ...common,
    postalCode: "1636",
    state: "Buenos Aires",
  });
  expect(chosenPreviousStore(point, "Ana")).toMatchObject({
    ...common,
    postalCode: "B1636ABC",
    state: "Provincia de Buenos Aires",
  });
});

test.each([
  [transformPickupPointToMarket, "Rauda", "norvaleRauda", "0.00 km"],
  [transformPickupPointToMarket, "KIOSCO", undefined, "0.00 km"],
  [previousStoreToMarket, "PLAZON", "norvalePlazon", ""],
  [previousStoreToMarket, "RAUDA", "norvaleVecinal", ""],
])("%o gives a %s the logo %s", (cardOf, storeType, logoSrc, distance) => {
  expect(cardOf({ ...point, storeType })).toMatchObject({ logoSrc, distance });
});
