import { blobOf } from "@/platform/files/blobOf.web";
import type { Files, PdfFile } from "@/platform/files/types";
import { testPage } from "@/platform/testPage";

/** The browser reads the file some time after the click, so the blob's URL must stay valid. */
const KEPT_MS = 60_000;

async function download({ url, filename, type }: PdfFile) {
  const link = document.createElement("a");
  link.href = URL.createObjectURL(blobOf(url, type));
  link.download = filename;
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), KEPT_MS);
}

async function share(file: PdfFile) {
  const { url, filename, type } = file;
  const content = { files: [new File([blobOf(url, type)], filename, { type })] };
  try {
    await (navigator.canShare?.(content) ? navigator.share(content) : download(file));
    return "completed";
  } catch (error) {
    if (error instanceof DOMException && error.name === "AbortError") return "dismissed";
    throw error;
  }
}

export const files: Files = {
  share,
  download,
  clearCache: async () => {},
  requestWritePermission: async () => (testPage.storageAnswer ?? "granted") === "granted",
};
