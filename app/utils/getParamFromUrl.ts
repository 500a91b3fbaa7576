/**
 * Returns the decoded value of the first query parameter with this name, or null. Throws on a
 * broken escape.
 */
export function getParamFromUrl(url: string, name: string): string | null {
  const value = new RegExp(`[?&]${name}=([^&#]*)`).exec(url)?.[1];
  return value === undefined ? null : decodeURIComponent(value);
}
