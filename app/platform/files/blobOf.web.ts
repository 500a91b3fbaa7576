import { base64Of } from "@/platform/files/base64Of";

/** The blob has the given type, whatever the data URL claims. */
export function blobOf(dataAddress: string, type: string): Blob {
  const bytes = Uint8Array.from(atob(base64Of(dataAddress)), (letter) => letter.charCodeAt(0));
  return new Blob([bytes], { type });
}
