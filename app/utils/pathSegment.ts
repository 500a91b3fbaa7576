/** An outside value as one part of an address's path, which it can neither leave nor extend. */
export function pathSegment(value: string | number): string {
  const text = String(value);
  if (text === "" || text === "." || text === "..") throw new Error("This is no part of a path");
  return encodeURIComponent(text);
}
