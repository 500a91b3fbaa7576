import { Constants } from "@/config/constants/Constants";
import { secureStore } from "@/platform/secureStore";
import { readLogin } from "@/services/session/readLogin";
import type { EcommerceLogin } from "@/services/session/types";
import { loadString, remove } from "@/utils/storage";

const KEY = Constants.ASYNC_STORAGE.ECOMMERCE_LOGIN_DATA;

/** The login opens the customer's account in the shop, so the phone must store it encrypted. */
export async function readStoredLogin(): Promise<EcommerceLogin | null> {
  const text = (await secureStore.get(KEY)) ?? (await moveFromPlainStore());
  try {
    return readLogin(JSON.parse(text ?? "null"));
  } catch {
    return null;
  }
}

/** Earlier versions of the app kept the login in the plain store. */
async function moveFromPlainStore(): Promise<string | null> {
  const text = await loadString(KEY);
  if (text !== null && (await keepSecurely(text))) await remove(KEY);
  return text;
}

/** Failures are ignored: the login works without being stored. */
export async function storeLogin(login: EcommerceLogin): Promise<void> {
  await keepSecurely(JSON.stringify(login));
}

async function keepSecurely(text: string): Promise<boolean> {
  try {
    await secureStore.set(KEY, text);
    return true;
  } catch {
    return false;
  }
}

/** Never throws. */
export async function removeStoredLogin(): Promise<void> {
  await Promise.all([secureStore.remove(KEY).catch(() => {}), remove(KEY)]);
}
