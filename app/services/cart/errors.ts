/** The middleware's error codes for a sub-cart that can't open until a delivery place is set up. */
export const CART_ERROR_CODES = {
  CLONE_REGION_DATA: "cart-clone-service.clone-region-data.error",
  CLONE_SHIPPING_ADDRESS: "cart-clone-service.clone-shipping-address.error",
};

export const CART_ERROR_KINDS = { MISSING_REGIONALIZATION: "missing-regionalization" } as const;

/** The value of `error` in the cart's state after a product's note could not be saved. */
export const PREFERENCE_ERROR = "Error updating pref";
