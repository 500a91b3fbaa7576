/** Address names that a machine gave: long numbers, hashes and the like. */
function isId(name: string): boolean {
  const text = name.trim();
  if (/^\d+$/.test(text)) return text.length >= 10;
  if (/^[\da-f]+$/i.test(text)) return text.length >= 32;
  return /^[\da-z]{20,}$/i.test(text);
}

/** What to call a delivery address in front of its owner. */
export function getAddressDisplayName(name?: string, street?: string, number?: string): string {
  if (!name) return street || "";
  return (isId(name) && [street, number].filter(Boolean).join(" ")) || name;
}
