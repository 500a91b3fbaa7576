export function GoToCartButton() {
  return null;
}
