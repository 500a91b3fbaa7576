// The digits are grouped by hand, so that all phones and browsers format numbers in the same way.

/** Writes 12345.5 as "12.345,5", by default with up to three decimals. */
export function formatNumber(
  value: number,
  minDecimals = 0,
  maxDecimals = Math.max(minDecimals, 3),
): string {
  // 1.005 is stored slightly too low and would be rounded down: the factor corrects that.
  const digits = Math.abs(value * (1 + Number.EPSILON)).toFixed(maxDecimals);
  const [whole = "", decimals = ""] = digits.split(".");
  const shownDecimals = decimals.replace(/0+$/, "").padEnd(minDecimals, "0");
  const sign = value < 0 && /[1-9]/.test(digits) ? "-" : "";
  return sign + whole.replace(/\B(?=(\d{3})+$)/g, ".") + (shownDecimals && `,${shownDecimals}`);
}

/** Writes a price in international Spanish, with two or three decimals: 1234,50 but 12.345,50. */
export function formatSpanishPrice(value: number): string {
  return formatNumber(value, 2).replace(/^(-?\d)\.(\d{3},)/, "$1$2");
}

/** Writes 1234.5 as "$ 1.234,50" with a non-breaking space. */
export function formatPrice(value: number): string {
  const amount = formatNumber(value, 2, 2);
  return amount.startsWith("-") ? `-$\u00a0${amount.slice(1)}` : `$\u00a0${amount}`;
}

/** Writes 1234.5 as "$1.234,50". */
export function formatCurrency(amount: number | null | undefined): string {
  return `$${formatNumber(amount || 0, 2, 2)}`;
}

/** Writes 1234.5 as "$1.235". */
export function formatCurrencyWithoutDecimals(amount: number | null | undefined): string {
  return `$${formatNumber(Math.round(amount || 0))}`;
}

/** Writes 1234.5 as "$ 1.234,50". */
export function formatCurrencyCart(amount: number): string {
  return `$ ${formatNumber(amount, 2, 2)}`;
}

/** Writes -1234.5 as "1.234,50": the caller adds the sign. */
export function formatCurrencyCartDiscount(amount: number): string {
  return formatNumber(Math.abs(amount), 2, 2);
}

/** Writes 123450 cents as "$ 1.234,50". */
export function formatCurrencyPayment(cents: number): string {
  return formatCurrencyCart(cents / 100);
}
