import { numberOf, recordsOf, textOf } from "@/services/http/read";

/**
 * What the phone knows of a payment. There is one record for each, the one last heard of at the end,
 * and every notice, link and verification asks these records.
 *
 * A payment begins when the payment page of a sub-cart is asked for. The payment pages name its
 * order, and so does the link by which a wallet leads back; but only the shop says whether that
 * order came about. Until it does, the payment is in doubt, and a warning stands over its sub-cart.
 *
 * The records are the signed-in person's own: stored at every change, and gone at logout.
 */
export type Payment = {
  state: PaymentState;
  /** The sub-cart that it pays; empty for an order that only a link has named. */
  cartId: string;
  /** As the payment pages call the order; empty until they do. */
  orderId: string;
  /** Where its order goes, as the shopper has last seen it. */
  place: string;
  /** A wallet or a browser has taken it over, and may report by a link. */
  isOutside: boolean;
  changedAt: number;
};

type PaymentState =
  /** Nothing is known but that its page was asked for. */
  | "open"
  /** Refused or given up: nothing was charged, and it can be tried again. */
  | "refused"
  /** In doubt, and the shop is being asked. */
  | "checking"
  /** In doubt: it may be made, but the shop has not confirmed its order. */
  | "unverified"
  /** The shop has its order. */
  | "paid"
  /** The same, and the order's confirmation has been shown. */
  | "thanked";

export type PaymentNews = Pick<Payment, "state"> & Partial<Omit<Payment, "changedAt">>;

const STATES: PaymentState[] = ["open", "refused", "checking", "unverified", "paid", "thanked"];

/** By then the mail or the order itself has told, and a warning would seem to be about a new cart. */
const UNSETTLED_MS = 24 * 60 * 60 * 1000;

const MOST_KEPT = 50;

export const isRunning = ({ state }: Payment) => state === "open" || state === "refused";

export const isInDoubt = ({ state }: Payment) => state === "checking" || state === "unverified";

export function paymentOf(payments: Payment[], orderId: string) {
  return orderId === "" ? undefined : payments.find((payment) => payment.orderId === orderId);
}

export function runningPaymentFor(payments: Payment[], cartId: string) {
  return payments.find((payment) => payment.cartId === cartId && isRunning(payment));
}

export function doubtAbout(payments: Payment[], cartId: string) {
  return payments.findLast((payment) => payment.cartId === cartId && isInDoubt(payment));
}

/**
 * Which payment a link is about. An order that the app has not heard of is that of the payment which
 * is outside, as long as there is only one.
 */
export function linkedPayment(payments: Payment[], orderId: string) {
  const outside = payments.filter((payment) => payment.isOutside && isRunning(payment));
  return paymentOf(payments, orderId) ?? (outside.length === 1 ? outside[0] : undefined);
}

/** The records after something was heard of a payment, by its order or else by its sub-cart. */
export function withNews(payments: Payment[], news: PaymentNews, now: number): Payment[] {
  const { orderId = "", cartId } = news;
  const known =
    cartId === undefined
      ? linkedPayment(payments, orderId)
      : (paymentOf(payments, orderId) ?? runningPaymentFor(payments, cartId));
  // An order that came about stays so, whatever an old page says.
  if (known?.state === "thanked" || (known?.state === "paid" && news.state !== "thanked")) {
    return payments;
  }
  const others = payments.filter(
    (each) =>
      each !== known &&
      (!(isRunning(each) || isInDoubt(each)) || now - each.changedAt < UNSETTLED_MS),
  );
  const unknown = { cartId: "", orderId: "", place: "", isOutside: false };
  return [...others, { ...unknown, ...known, ...news, changedAt: now }].slice(-MOST_KEPT);
}

/** What was stored. An earlier version kept a single doubt there, which names no sub-cart. */
export function readPayments(stored: unknown): Payment[] {
  return recordsOf(stored).flatMap(({ state, cartId, orderId, place, isOutside, changedAt }) => {
    const known = STATES.find((each) => each === state);
    if (!known) return [];
    return {
      state: known,
      cartId: textOf(cartId),
      orderId: textOf(orderId),
      place: textOf(place),
      isOutside: isOutside === true,
      changedAt: numberOf(changedAt) ?? 0,
    };
  });
}
