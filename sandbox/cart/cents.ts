import type { Cents } from "../catalog/types";

export type { Cents };

export const centsOf = (pesos: number): Cents => Math.round(pesos * 100);

export const pesosOf = (cents: Cents): number => cents / 100;

export const percentOf = (cents: Cents, percent: number): Cents =>
  Math.round((cents * percent) / 100);

export function sum<T>(list: T[], amountOf: (entry: T) => number): number {
  return list.reduce((total, entry) => total + amountOf(entry), 0);
}
