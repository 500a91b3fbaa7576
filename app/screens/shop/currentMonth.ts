/** In Spanish and in lower case: "marzo". */
export function currentMonth(now: Date): string {
  return now.toLocaleDateString("es-AR", { month: "long" });
}
