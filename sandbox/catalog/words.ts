import { crc32 } from "node:zlib";

/** In lower case and without accents. */
export function plain(text: string): string {
  return text.normalize("NFD").replace(/\p{M}/gu, "").toLowerCase();
}

export function slugOf(text: string): string {
  return plain(text)
    .replace(/[^a-z0-9]+/g, "-")
    .replace(/^-|-$/g, "");
}

/** A number below `limit` that looks random and is always the same for the same text. */
export function numberFor(text: string, limit: number): number {
  return crc32(text) % limit;
}
