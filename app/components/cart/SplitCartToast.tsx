export function SplitCartToast() {
  return null;
}
