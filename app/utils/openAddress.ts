import { settings } from "@/config/settings";
import { links } from "@/platform/links";

const SCHEME = /^([a-z][a-z0-9+.-]*):/i;

const ACCEPTED_SCHEMES = [
  "http",
  "https",
  "tel",
  "telprompt",
  "mailto",
  "whatsapp",
  "itms-apps",
  "mercadopago",
  "meli",
  "intent",
];

function schemeOf(address: string) {
  return SCHEME.exec(address.trim())?.[1]?.toLowerCase();
}

export function isAcceptedAddress(address: string): boolean {
  const scheme = schemeOf(address);
  if (!scheme) return false;
  return ACCEPTED_SCHEMES.includes(scheme) || scheme === schemeOf(settings.cardAppScheme);
}

/** Opens an address outside the app. Fails when the address is refused or no app opens it. */
export async function openAddress(address: string): Promise<void> {
  if (!isAcceptedAddress(address)) {
    console.warn("Address refused, its scheme is", schemeOf(address) ?? "missing");
    throw new Error("The app opens no address of this kind");
  }
  await links.open(address.trim());
}
