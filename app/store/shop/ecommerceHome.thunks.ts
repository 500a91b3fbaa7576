import type { Action } from "@reduxjs/toolkit";
import type { Problem } from "@/services/http/problems";
import { EcommerceHomeApi } from "@/services/shop/EcommerceHomeApi";
import { untilLogout } from "@/store/lateAnswers";
import {
  setBankPromotions,
  setEcommerceHome,
  setEcommerceHomeProducts,
  setErrorBankPromotions,
  setErrorEcommerceHome,
  setErrorEcommerceHomeProducts,
  setLoadingBankPromotions,
  setLoadingEcommerceHome,
  setLoadingEcommerceHomeProducts,
} from "@/store/shop/ecommerceHome";

export const getEcommerceHome = () =>
  fill((api) => api.getEcommerceHome(), {
    loading: setLoadingEcommerceHome,
    loaded: setEcommerceHome,
    failed: setErrorEcommerceHome,
  });

export const getEcommerceHomeProducts = () =>
  fill((api) => api.getEcommerceHomeProducts(), {
    loading: setLoadingEcommerceHomeProducts,
    loaded: setEcommerceHomeProducts,
    failed: () => setErrorEcommerceHomeProducts(),
  });

export const getBankPromotions = () =>
  fill((api) => api.getBankPromotions(), {
    loading: setLoadingBankPromotions,
    loaded: setBankPromotions,
    failed: () => setErrorBankPromotions(),
  });

/** Never rejects: a failure ends as the error flag of its data. */
function fill<Data>(
  ask: (api: EcommerceHomeApi) => Promise<{ kind: "ok"; data: Data } | Problem>,
  actions: {
    loading: () => Action;
    loaded: (data: Data) => Action;
    failed: (kind?: Problem["kind"]) => Action;
  },
) {
  return untilLogout(async (send) => {
    send(actions.loading());
    const result = await ask(new EcommerceHomeApi()).catch(() => undefined);
    send(result?.kind === "ok" ? actions.loaded(result.data) : actions.failed(result?.kind));
  });
}
