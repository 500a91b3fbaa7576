import type { Product } from "./types";
import { numberFor } from "./words";

/** About a third of the products have no ratings. */
export function ratingOf({ id }: Product) {
  const quantity = Math.max(0, numberFor(`raters ${id}`, 360) - 120);
  return { score: quantity && (32 + numberFor(`score ${id}`, 19)) / 10, quantity };
}

export const daysOnSale = ({ id }: Product) => numberFor(`days ${id}`, 900);
