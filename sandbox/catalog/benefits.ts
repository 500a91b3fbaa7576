import { freeInstalments, ownCardInstalments } from "./payments";
import { unitsNeeded } from "./promotions";
import type { Product } from "./types";

const benefit = (type: string, name: string, minQuantity = 1) => ({
  type,
  name,
  applyByQuantity: minQuantity > 1,
  minQuantity,
});

/** Leaves out member prices, which the answer marks with `isMyNorvale` instead. */
function ofPromotion({ promotion }: Product) {
  if (!promotion || promotion.kind === "member") return [];
  const type = promotion.kind === "percent" ? "DISCOUNT" : "PROMO";
  return [benefit(type, promotion.name, unitsNeeded(promotion))];
}

function ofPayment(product: Product) {
  const [free, own] = [freeInstalments(product), ownCardInstalments(product)];
  const isOwn = product.group === "electro";
  if (free === 1) return isOwn ? [benefit("MY_NORVALE_PREPAID_CARD", "10% de reintegro")] : [];
  if (free === 12 && !isOwn) return [benefit("AHORA_12", "Ahora 12")];
  return [
    benefit("COMBINABLE", `${free} cuotas sin interés`),
    ...(own > free ? [benefit("MY_NORVALE_CREDIT_CARD", `${own} cuotas`)] : []),
  ];
}

export const benefitsOf = (product: Product) => [...ofPromotion(product), ...ofPayment(product)];
