import { formatNumber } from "@/utils/money";

/** 1234.5 as "$1.234" and "50". The sign is dropped, and so are fractions of a cent. */
export function getFormattedPrice(value: number) {
  // As a floating-point number, 19.99 × 100 is slightly less than 1999.
  const cents = Math.floor(Number((Math.abs(value || 0) * 100).toFixed(4)));
  return {
    formattedAmount: `$${formatNumber(Math.floor(cents / 100))}`,
    formattedCents: String(cents % 100).padStart(2, "0"),
  };
}
