import type { Promotion } from "./types";

/** Reads "25%", "member15", "3x2" or "second70". */
export function promotionOf(code: string): Promotion {
  const [first = 0, second = 0] = code.match(/\d+/g)?.map(Number) ?? [];
  if (/^\d+%$/.test(code)) return { kind: "percent", percent: first, name: `${first}% OFF` };
  if (/^\dx\d$/.test(code)) return { kind: "nForM", take: first, pay: second, name: code };
  if (/^member\d+$/.test(code)) {
    return { kind: "member", percent: first, name: `${first}% OFF Mi Norvale` };
  }
  if (/^second\d+$/.test(code)) {
    return { kind: "secondUnit", percent: first, name: `2do al ${first}%` };
  }
  throw new Error(`The catalogue names the unknown promotion "${code}"`);
}

export function unitsNeeded(promotion: Promotion): number {
  if (promotion.kind === "nForM") return promotion.take;
  return promotion.kind === "secondUnit" ? 2 : 1;
}

/** What a single unit costs. Promotions on several units don't lower this price. */
export function reduced(listPrice: number, promotion?: Promotion): number {
  const isForOne = promotion?.kind === "percent" || promotion?.kind === "member";
  return isForOne ? Math.round((listPrice * (100 - promotion.percent)) / 100) : listPrice;
}
