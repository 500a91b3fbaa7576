import { Constants } from "@/config/constants/Constants";
import { load, remove, save } from "@/utils/storage";

const { PAYMENT_IN_DOUBT } = Constants.ASYNC_STORAGE;

/** By then the mail or the order itself has told, and a warning would seem to be about a new cart. */
const KEPT_MS = 24 * 60 * 60 * 1000;

/** Keeps an order that may be paid, but which the shop has not confirmed, beyond a restart. */
export const rememberDoubt = (orderId: string) =>
  save(PAYMENT_IN_DOUBT, { orderId, until: Date.now() + KEPT_MS });

export const forgetDoubt = () => remove(PAYMENT_IN_DOUBT);

export async function orderInDoubt(): Promise<string | null> {
  const { orderId, until } = Object(await load(PAYMENT_IN_DOUBT));
  return typeof orderId === "string" && Date.now() < until ? orderId : null;
}
