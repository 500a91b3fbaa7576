import type { Person } from "../data/people";
import { personWith } from "../people";
import { articleWith } from "./articles";
import { billsOf } from "./bills";
import { addArticle, cartOf, removeLines } from "./carts";
import { pesosOf, sum } from "./cents";
import { type DeliveryPlace, placeOf, setPlace } from "./place";

type Dni = string | number;

function missing(what: string): never {
  throw new Error(`The sandbox has no ${what}`);
}

const customer = (dni: Dni): Person => personWith(dni) ?? missing(`customer with the DNI ${dni}`);

/** Adds to the customer's cart without telling the app. */
export function fillCart(dni: Dni, quantities: Record<string, number>) {
  for (const [sku, quantity] of Object.entries(quantities)) {
    addArticle(cartOf(customer(dni)), articleWith(sku) ?? missing(`SKU ${sku}`), quantity);
  }
}

/** Removes a line without telling the app. */
export function takeFromCart(dni: Dni, sku: string) {
  removeLines(cartOf(customer(dni)), ({ article }) => article.sku === sku);
}

export function cartHeldFor(dni: Dni) {
  const person = customer(dni);
  const { lines, coupons, preferences } = cartOf(person);
  return {
    quantities: Object.fromEntries(lines.map(({ article, quantity }) => [article.sku, quantity])),
    total: pesosOf(sum(billsOf(person), ({ total }) => total)),
    coupons: coupons.map(({ code }) => code),
    preferences: Object.fromEntries(preferences),
  };
}

/** `undefined` removes the customer's place. */
export function movePlace(dni: Dni, change: Partial<DeliveryPlace> | undefined) {
  const person = customer(dni);
  setPlace(person, change && { ...(placeOf(person) ?? missing(`place for ${dni}`)), ...change });
}
