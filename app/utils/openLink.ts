import { inAppBrowser } from "@/platform/inAppBrowser";
import { colors } from "@/theme/colors";
import { openAddress } from "@/utils/openAddress";
import { pause } from "@/utils/pause";

// While an in-app browser is closing or opening, a call to open the next may be lost.
const CLOSING_MS = 300;
const OPENING_MS = 800;

const tints = { bar: colors.palette.blue200, controls: colors.palette.neutral100 };

async function openInApp(address: string) {
  await inAppBrowser.close().catch(() => {});
  await pause(CLOSING_MS);
  await inAppBrowser.open(address, tints);
  await pause(OPENING_MS);
}

/** Shows a web page over the app if the phone can, else in the phone's browser. */
export async function openLink(address: string): Promise<void> {
  try {
    if (/^https?:/i.test(address) && (await inAppBrowser.isAvailable())) {
      return await openInApp(address);
    }
  } catch (error) {
    console.error("Error opening InAppBrowser:", error);
  }
  await openOutside(address);
}

export async function openOutside(address: string): Promise<void> {
  try {
    await openAddress(address);
  } catch (error) {
    console.error("Error opening URL:", error);
  }
}
