import { ownCardOf } from "@/components/catalog/ownCardOf";
import type { ProductBenefit } from "@/services/catalog/types";

export function isChoosable(benefit: ProductBenefit) {
  return benefit.type !== "DISCOUNT" && !ownCardOf(benefit);
}

/** If only one benefit can be chosen, that benefit is chosen from the start. */
export function loneBenefit(benefits: ProductBenefit[]) {
  const choosable = benefits.filter(isChoosable);
  return choosable.length === 1 ? choosable[0] : undefined;
}

/** Whether the units are too few for the benefit, or have just become enough. */
export function promoProgress(
  benefit: ProductBenefit | undefined,
  before: number,
  quantity: number,
): "short" | "reached" | null {
  if (!benefit?.applyByQuantity) return null;
  const isShort = (units: number) => units > 0 && units < benefit.minQuantity;
  if (isShort(quantity)) return "short";
  return isShort(before) && quantity >= benefit.minQuantity ? "reached" : null;
}
