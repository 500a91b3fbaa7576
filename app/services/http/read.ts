/** For reading what a service answered, whose shape nobody guarantees. */
export function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === "object" && value !== null && !Array.isArray(value);
}

/** The app back end wraps most of what it answers in `data`. */
export function dataOf(body: unknown): unknown {
  return isRecord(body) ? body.data : undefined;
}
