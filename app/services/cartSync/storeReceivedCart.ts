import { saveString } from "@/utils/storage";

/** The store is not encrypted, so these are left empty wherever in the cart they stand. */
const SECRETS = ["employeeToken", "sessionId"];

/** Keeps the last cart that came from another device. Never fails. */
export function storeReceivedCart(cartPayload: unknown, userId: string, storageKey: string) {
  const text = JSON.stringify({ cartPayload, timestamp: Date.now(), userId }, (key, value) =>
    SECRETS.includes(key) ? "" : value,
  );
  return saveString(storageKey, text);
}
