import type { BankPromotion, Issuer, Weekday } from "@/services/shop/types";

export const options = ["tarjeta_mi_norvale", "por_banco_tarjeta", "por_dia"] as const;

type DiscountFilter = {
  discountFilter?: (typeof options)[number];
  selectedBank: string;
  selectedDay: Weekday;
};

export function getFilteredDiscounts(promotions: BankPromotion[], filter: DiscountFilter) {
  return promotions.filter((promotion) => promotion.active && passes(promotion, filter));
}

function passes(
  promotion: BankPromotion,
  { discountFilter, selectedBank, selectedDay }: DiscountFilter,
): boolean {
  if (discountFilter === "tarjeta_mi_norvale") return names(promotion, "norvale");
  if (discountFilter === "por_banco_tarjeta") return names(promotion, selectedBank);
  return discountFilter !== "por_dia" || promotion.activeDays.includes(selectedDay);
}

function names({ bank, card }: BankPromotion, wanted: string): boolean {
  return [bank, card].some(({ name }) => name.toLowerCase().includes(wanted.trim().toLowerCase()));
}

/** Includes the banks and cards of inactive promotions. */
export function issuersOf(promotions: BankPromotion[]): Issuer[] {
  const all = promotions.flatMap(({ bank, card }) => [bank, card]).filter(({ name }) => name);
  return all.filter((issuer, at) => at === all.findIndex(({ name }) => name === issuer.name));
}
