/** In Spanish and in lower case: "marzo". */
export function currentMonth(): string {
  return new Date().toLocaleDateString("es-AR", { month: "long" });
}
