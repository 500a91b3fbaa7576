/** Keeps only the digits: "B1640ABC" becomes "1640". */
export function sanitizePostalCode(postalCode?: string | null): string {
  return postalCode?.replace(/\D/g, "") ?? "";
}

/**
 * Turns the name that the places service has for a province into the middleware's name. Call this
 * only once: a second call would turn the province of Buenos Aires into the capital.
 */
export function stateValidation(name: string): string {
  if (name === "Provincia de Buenos Aires") return "Buenos Aires";
  return name === "Buenos Aires" ? "Capital Federal" : name;
}
