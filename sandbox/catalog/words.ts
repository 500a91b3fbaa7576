import { crc32 } from "node:zlib";

/** Returns the text in lower case and without accents. */
export function plain(text: string): string {
  return text.normalize("NFD").replace(/\p{M}/gu, "").toLowerCase();
}

export function slugOf(text: string): string {
  return plain(text)
    .replace(/[^a-z0-9]+/g, "-")
    .replace(/^-|-$/g, "");
}

/** A number from 0 to below `limit` that looks random, but is always the same for the same text. */
export function numberFor(text: string, limit: number): number {
  return crc32(text) % limit;
}
