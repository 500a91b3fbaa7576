export function VoucherCard() {
  return null;
}
