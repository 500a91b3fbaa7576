/** "B1640ABC" as "1640". */
export function sanitizePostalCode(postalCode?: string | null): string {
  return postalCode?.replace(/\D/g, "") ?? "";
}

/**
 * A province of the places service as the middleware names it. Apply it once only: a second
 * time would move the province of Buenos Aires into the capital.
 */
export function stateValidation(name: string): string {
  if (name === "Provincia de Buenos Aires") return "Buenos Aires";
  return name === "Buenos Aires" ? "Capital Federal" : name;
}
