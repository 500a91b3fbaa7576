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
 * line. A long word before the amount stays apart: the three together may be wider than a card.
 */
export function withUnbrokenUnit(text: string): string {
  return text.replace(
    / (\S{1,10} )?\S*\d \S{1,4}$/,
    (end) => ` ${end.slice(1).replaceAll(" ", "\u00a0")}`,
  );
}
