/** Throws on a broken escape, such as "%zz". */
export function getParamFromUrl(url: string, name: string): string | null {
  const value = new RegExp(`[?&]${name}=([^&#]*)`).exec(url)?.[1];
  return value === undefined ? null : decodeURIComponent(value);
}
