export function capitalize(text: string): string {
  return text.charAt(0).toUpperCase() + text.slice(1);
}

export function titleCase(text: string): string {
  return text
    .split(" ")
    .map((word) => capitalize(word.toLowerCase()))
    .join(" ");
}

/**
 * Writes "Leche entera 1 L" with non-breaking spaces, so that neither "L" nor "1 L" stands alone on a
 * line. The word before the amount stays apart if that word or the unit is long: the three together
 * may be wider than a card.
 */
export function withUnbrokenUnit(text: string): string {
  return text
    .replace(/(\d) (\S+)$/, "$1\u00a0$2")
    .replace(/( \S{1,10}) (\S+\u00a0\S{1,4})$/, "$1\u00a0$2");
}
