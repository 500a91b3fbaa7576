import type { IdentityCard } from "@/services/account/types";

/** The card's bar code has two layouts. Only one has the sex, as its fourth field. */
export function parseDNIFromScanner(text: string): IdentityCard | null {
  const fields = text.split("@").map((field) => field.trim());
  if (fields.length < 7) return null;
  const sexo = fields.length > 7 ? sexOf(fields[3]) : "";
  const [tramite = "", apellido = "", nombre = ""] = fields;
  const [dni = "", , fechaNacimiento = "", fechaEmisionDNI = ""] = fields.slice(sexo ? 4 : 3);
  return { nombre, dni, apellido, fechaEmisionDNI, fechaNacimiento, sexo, tramite };
}

function sexOf(letter?: string): IdentityCard["sexo"] {
  if (letter === "M") return "Masculino";
  return letter === "F" ? "Femenino" : "";
}
