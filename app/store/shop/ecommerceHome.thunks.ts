import { EcommerceHomeApi } from "@/services/shop/EcommerceHomeApi";
import { fill } from "@/store/fill";
import { newestOnly } from "@/store/lateAnswers";
import {
  clearEcommerceHomeProducts,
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

const PRODUCTS = "homeProducts";

export const getEcommerceHome = () =>
  fill("ecommerceHome", () => new EcommerceHomeApi().getEcommerceHome(), {
    loading: setLoadingEcommerceHome,
    loaded: ({ data }) => setEcommerceHome(data),
    failed: setErrorEcommerceHome,
  });

export const getEcommerceHomeProducts = () =>
  fill(PRODUCTS, () => new EcommerceHomeApi().getEcommerceHomeProducts(), {
    loading: setLoadingEcommerceHomeProducts,
    loaded: ({ data }) => setEcommerceHomeProducts(data),
    failed: setErrorEcommerceHomeProducts,
  });

/**
 * Drops the products, and also products that are still loading: another store has other products.
 */
export const forgetEcommerceHomeProducts = () =>
  newestOnly(PRODUCTS, async (send) => send(clearEcommerceHomeProducts()));

export const getBankPromotions = () =>
  fill("bankPromotions", () => new EcommerceHomeApi().getBankPromotions(), {
    loading: setLoadingBankPromotions,
    loaded: ({ data }) => setBankPromotions(data),
    failed: setErrorBankPromotions,
  });
