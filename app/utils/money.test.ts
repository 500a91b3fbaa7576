import { expect, test } from "vitest";
import {
  formatCurrency,
  formatCurrencyCart,
  formatCurrencyPayment,
  formatCurrencyWithoutDecimals,
  formatNumber,
  formatPrice,
  formatSpanishPrice,
} from "./money";

const numbers = [
  0, 0.5, 1.005, 0.125, 8.575, 999, 999.995, 1234.5, -1234.5, 9999.999, 12345.5, -1234567.891, 1e-7,
];

test.each(numbers)("%d is written as the language data of Node writes it", (value) => {
  const money = { style: "currency", currency: "ARS" } as const;
  expect(formatNumber(value)).toBe(value.toLocaleString("es-AR"));
  expect(formatNumber(value, 2)).toBe(value.toLocaleString("es-AR", { minimumFractionDigits: 2 }));
  expect(formatPrice(value)).toBe(value.toLocaleString("es-AR", money));
  expect(formatSpanishPrice(value)).toBe(value.toLocaleString("es", { minimumFractionDigits: 2 }));
});

test.each([
  [formatCurrency, 1234.5, "$1.234,50"],
  [formatCurrency, -1234.5, "$-1.234,50"],
  [formatCurrency, 0.1 + 0.2 - 0.3, "$0,00"],
  [formatCurrency, 0.3 - 0.1 - 0.2, "$0,00"],
  [formatCurrency, Number.NaN, "$0,00"],
  [formatCurrencyWithoutDecimals, 1234.5, "$1.235"],
  [formatCurrencyWithoutDecimals, -1234.5, "$-1.234"],
  [formatCurrencyWithoutDecimals, 0, "$0"],
  [formatCurrencyCart, 12345.5, "$ 12.345,50"],
  [formatCurrencyCart, -12500, "$ -12.500,00"],
  [formatCurrencyPayment, 1234550, "$ 12.345,50"],
])("%o writes %d as %s", (format, amount, text) => {
  expect(format(amount)).toBe(text);
});
