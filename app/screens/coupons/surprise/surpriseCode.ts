/** A code that has been out of sight for less than this is still the same showing. */
const OUT_OF_SIGHT_MS = 3000;

/** Reads "CuponSorpresa_1234". Any other code gives nothing; one without a number, a null id. */
export function readSurpriseCode(text: string): { couponId: number | null } | undefined {
  const [marker, digits = ""] = text.split("_");
  if (marker !== "CuponSorpresa") return undefined;
  const couponId = Number.parseInt(digits, 10);
  return { couponId: Number.isNaN(couponId) ? null : couponId };
}

/** A camera reports a code many times a second for as long as it sees it. */
export function createSightings() {
  const lastSeen = new Map<string, number>();
  return {
    /** Notes the code, and tells whether it has only just come into view. */
    isNew(text: string, now = Date.now()) {
      const before = lastSeen.get(text);
      lastSeen.set(text, now);
      return before === undefined || now - before >= OUT_OF_SIGHT_MS;
    },
    /** A code that was taken is still there; others keep their turn. */
    keep(text: string, now = Date.now()) {
      if (lastSeen.has(text)) lastSeen.set(text, now);
    },
    forget: () => lastSeen.clear(),
  };
}
