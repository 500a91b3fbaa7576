import { Constants } from "@/config/constants/Constants";
import { paymentsRestored } from "@/store/checkout/ecommerceCheckout";
import { readPayments } from "@/store/checkout/payments";
import { untilLogout } from "@/store/lateAnswers";
import type { store } from "@/store/store";
import { load, remove, save } from "@/utils/storage";

const { PAYMENTS } = Constants.ASYNC_STORAGE;

export function keepPayments({ getState, subscribe }: typeof store) {
  let kept = getState().ecommerceCheckout.payments;
  subscribe(() => {
    const { payments } = getState().ecommerceCheckout;
    if (payments === kept) return;
    kept = payments;
    if (payments.length > 0) save(PAYMENTS, payments);
    else remove(PAYMENTS);
  });
}

export const restorePayments = () =>
  untilLogout(async (send) => {
    const payments = readPayments(await load(PAYMENTS));
    if (payments.length > 0) send(paymentsRestored(payments));
  });
