import { ownCardOf } from "@/components/catalog/ownCardOf";
import type { ProductBenefit } from "@/services/catalog/types";

export function isChoosable(benefit: ProductBenefit) {
  return benefit.type !== "DISCOUNT" && !ownCardOf(benefit);
}

export function loneBenefit(benefits: ProductBenefit[]) {
  const choosable = benefits.filter(isChoosable);
  return choosable.length === 1 ? choosable[0] : undefined;
}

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
