import { samples } from "../catalog/samples";
import type { Sku } from "../catalog/types";
import type { Person } from "../data/people";
import { articleOf } from "./articles";

const MARIANA = 30111222;

/** The last purchase of groceries that a customer has when the sandbox starts. */
export function firstLastPurchase({ user }: Person) {
  if (user.dni !== MARIANA) return [];
  const bought: [Sku, number][] = [
    [samples.plain, 4],
    [samples.otherPlain, 2],
    [samples.member, 1],
    [samples.percent, 1],
    [samples.twoForOne, 2],
    [samples.byWeight, 3],
    [samples.largeStoresOnly, 1],
  ];
  return bought.map(([sku, quantity]) => ({ article: articleOf(sku), quantity }));
}
