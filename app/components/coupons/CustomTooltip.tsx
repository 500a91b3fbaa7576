export function CustomTooltip() {
  return null;
}
