/** `ID` stands for a machine-made name, which means nothing to people. */
export const AddressNameType = { ID: "id", DESCRIPTIVE: "descriptive" } as const;

type AddressNameType = (typeof AddressNameType)[keyof typeof AddressNameType];

/** Long numbers, hashes and the like count as machine-made names. */
export function detectAddressNameType(name: unknown): AddressNameType {
  const text = typeof name === "string" ? name.trim() : "";
  if (/^\d+$/.test(text)) return kindOf(text.length >= 10);
  if (/^[\da-f]+$/i.test(text)) return kindOf(text.length >= 32);
  return kindOf(/^[\da-z]{20,}$/i.test(text));
}

function kindOf(isId: boolean): AddressNameType {
  return isId ? AddressNameType.ID : AddressNameType.DESCRIPTIVE;
}

export function isAddressNameId(name: unknown): boolean {
  return detectAddressNameType(name) === AddressNameType.ID;
}

/** The name to show for an address: street and number replace a machine-made name. */
export function getAddressDisplayName(name?: string, street?: string, number?: string): string {
  if (!name) return street || "";
  return (isAddressNameId(name) && [street, number].filter(Boolean).join(" ")) || name;
}
