import type { IdentityCard } from "@/services/account/types";

const SEXES = new Map<string, IdentityCard["sexo"]>([
  ["M", "Masculino"],
  ["F", "Femenino"],
  ["X", ""],
]);

/** The card's bar code has two layouts. Only one has the sex, as its fourth field. */
export function parseDNIFromScanner(text: string): IdentityCard | null {
  const fields = text.split("@").map((field) => field.trim());
  if (fields.length < 7) return null;
  const [tramite = "", apellido = "", nombre = "", letter = ""] = fields;
  const sexo = fields.length > 7 ? SEXES.get(letter) : undefined;
  const others = fields.slice(sexo === undefined ? 3 : 4);
  const [dni = "", , fechaNacimiento = "", fechaEmisionDNI = ""] = others;
  return { nombre, dni, apellido, fechaEmisionDNI, fechaNacimiento, sexo: sexo ?? "", tramite };
}
