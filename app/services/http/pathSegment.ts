/**
 * A value from outside as one part of a path; null for one that would lead elsewhere.
 * What a path may hold as it is, such as "@" and "+", stays readable.
 */
export function pathSegment(value: string): string | null {
  if (value === "" || value === "." || value === "..") return null;
  return encodeURIComponent(value).replace(/%(24|26|2B|2C|3A|3B|3D|40)/g, decodeURIComponent);
}
