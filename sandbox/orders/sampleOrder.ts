import { articleOf } from "../cart/articles";
import { reckon } from "../cart/bills";
import { cartOf } from "../cart/carts";
import { FOOD } from "../cart/groups";
import type { DeliveryPlace } from "../cart/place";
import { amountsOf, itemOf } from "../cart/records";
import { shippingOf } from "../cart/windows";
import { samples } from "../catalog/samples";
import type { Sku } from "../catalog/types";
import { now } from "../clock";
import type { Person } from "../data/people";
import { refuse } from "../http";
import { storeOf } from "../logistics/coverage";
import { CREDIT } from "./cards";
import { nextNumber, type Order, orderOf } from "./orders";
import { type Kind, MINUTE } from "./stages";

function goodsFor(kind: Kind): [Sku, number][] {
  if (kind === "EXTERNAL") return [[samples.outsideSeller, 1]];
  if (kind.endsWith("ELECTRO")) return [[samples.electro, 1]];
  return [
    [samples.plain, 4],
    [samples.member, 1],
    [samples.percent, 1],
    [samples.twoForOne, 2],
  ];
}

function placeFor({ addresses }: Person, kind: Kind): DeliveryPlace {
  const home = addresses[0] ?? refuse(400, "The customer has no address");
  const salesChannel = kind.endsWith("IMMEDIATE") ? "IMMEDIATE" : "SCHEDULED";
  const isSmallStore = salesChannel === "IMMEDIATE";
  const delivery: DeliveryPlace = {
    channel: "delivery",
    salesChannel,
    address: home,
    isSmallStore,
  };
  if (!kind.startsWith("PICKUP")) return delivery;

  const store = storeOf(delivery);
  return {
    ...delivery,
    channel: "pickup-in-point",
    pickupName: store.name,
    address: {
      ...home,
      addressId: store.name,
      addressType: "search",
      street: store.street,
      number: store.streetNumber,
      complement: "",
      city: store.locality,
      geoCoordinates: store.position,
    },
  };
}

/** An order calculated like any other, but without a change to the customer's cart. */
export function sampleOrder(person: Person, kind: Kind, minutesAgo = 0): Order {
  const place = placeFor(person, kind);
  const lines = goodsFor(kind).map(([sku, quantity]) => ({ article: articleOf(sku), quantity }));
  const bill = reckon(
    { ...cartOf(person), lines, coupons: [] },
    lines[0]?.article.group ?? FOOD,
    place,
    0,
  );
  const number = nextNumber();
  const purchase = {
    groupId: bill.group.id,
    orderFormId: `carrito-${number}`,
    seller: bill.group.seller,
    place,
    window: undefined,
    shippingEstimate: shippingOf(bill.group, place).estimate,
    receiver: undefined,
    items: bill.rows.map((row) => itemOf(row, "")),
    ...amountsOf([bill]),
  };
  const placedAt = now().getTime() - minutesAgo * MINUTE;
  return orderOf({ number, person, purchase, charge: { card: CREDIT, installments: 1 }, placedAt });
}
