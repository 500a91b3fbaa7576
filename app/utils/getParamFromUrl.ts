/** The first query parameter of that name, decoded; null without one. Fails on a broken escape. */
export function getParamFromUrl(url: string, name: string): string | null {
  const value = new RegExp(`[?&]${name}=([^&#]*)`).exec(url)?.[1];
  return value === undefined ? null : decodeURIComponent(value);
}
