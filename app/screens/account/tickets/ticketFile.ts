import { format } from "date-fns/format";
import { device, phoneOS } from "@/platform/device";
import { files } from "@/platform/files";
import type { PdfFile } from "@/platform/files/types";
import { APP_START } from "@/store/account/tickets";
import { translate } from "@/texts/translate";

/** From this Android API level on, the download folder takes files without a permission. */
const OPEN_DOWNLOADS = 30;

function ticketFile(url: string): PdfFile {
  const filename = `Ticket_${format(APP_START, "dd-MM-yy")}_${Date.now()}.pdf`;
  return { url, filename, type: "application/pdf" };
}

export async function sharePDF(url: string): Promise<void> {
  await files.share(ticketFile(url)).catch(logged);
}

/** Returns the preset of the dialog to show; null if asking for the permission has failed. */
export async function saveTicket(url: string) {
  if (phoneOS === "android" && device.androidApiLevel < OPEN_DOWNLOADS) {
    const isGranted = await files.requestWritePermission().catch(logged);
    if (isGranted === null) return null;
    if (!isGranted) return "permissionsRequired";
  }
  return (await saveFile(ticketFile(url)).catch(logged)) ? "downloadSuccess" : "downloadFail";
}

async function saveFile(file: PdfFile): Promise<boolean> {
  if (phoneOS === "ios") return (await files.share(file)) === "completed";
  await files.download(file, translate("ticketScreen.ticketDetailScreen.downloaded"));
  return true;
}

function logged(error: unknown) {
  console.error("error", error instanceof Error ? error.message : "unknown");
  return null;
}
