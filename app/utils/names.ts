export function capitalize(text: string): string {
  return text.charAt(0).toUpperCase() + text.slice(1);
}

export function titleCase(text: string): string {
  return text
    .split(" ")
    .map((word) => capitalize(word.toLowerCase()))
    .join(" ");
}

/** Writes "Leche entera 1 L" with a non-breaking space before the unit. */
export function withUnbrokenUnit(text: string): string {
  return text.replace(/(\d) (\S+)$/, "$1\u00a0$2");
}
