import { bindHttpContext } from "@/services/http/context";
import { keepPayments } from "@/store/checkout/paymentStorage";
import { getEcommerceToken, waitForEcommerceToken } from "@/store/session/customerSession";
import {
  ensureMiddlewareAccessToken,
  renewMiddlewareAccessToken,
  selectIsMiddlewareV1Enabled,
} from "@/store/session/middlewareToken";
import { store } from "@/store/store";

export function bindServices() {
  bindHttpContext({
    customerSession: getEcommerceToken,
    waitForCustomerSession: () => waitForEcommerceToken(),
    serviceToken: ensureMiddlewareAccessToken,
    renewServiceToken: renewMiddlewareAccessToken,
    isMiddlewareV1: () => selectIsMiddlewareV1Enabled(store.getState()),
  });
  keepPayments(store);
}
