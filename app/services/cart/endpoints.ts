export const GET_CART_BY_TOKEN = "/v1/order/carts/user-id";
export const ADD_ITEMS_TO_CART = "/v1/order/carts/items";
export const UPDATE_ITEMS_TO_CART = "/v1/order/carts/items";
export const DELETE_CART_ITEMS = "/v1/order/carts/items";
export const DELETE_UNAVAILABLE_ITEMS = "/v1/order/carts/items/unavailable";
export const ADD_ITEM_PREFERENCE = "/v1/order/carts/items/preferences";
export const GET_SUB_CARTS = "v1/order/carts/sub-carts";
export const GET_FAST_SUB_CARTS = "v1/order/carts/sub-carts/fast";
export const GET_SUB_CART_BY_GROUP_ID = "/v1/order/carts/sub-carts";
export const COUPONS_TO_CART = "/v1/order/carts/coupons";
export const REPLACEMENT_PREFERENCE = "/v1/order/carts/replacement/preference";
export const ADD_INVOICE_ADDRESS = "/v1/order/carts/invoice-address";
export const ADD_CLIENT_PROFILE_DATA = "/v1/order/carts/client-profile";
export const UPDATE_AUTHORIZED_RECIPIENT = "/v1/order/carts/authorized/recipient";
export const SYNC_CART_CONTEXT_PARENT = "/v1/order/carts/parent";
export const REORDER_LAST_PURCHASE = "/v1/order/carts/sub-carts/reorder/last";

export const GET_RETURNABLES_PRODUCTS = "/v1/order/returnables/products";
export const POST_RETURNABLES_CONTAINERS = "/v1/order/returnables/containers";

export const GET_EMPLOYEE_DISCOUNT_REMAINING = "v1/promotion/employee/discount/remaining";
export const APPLY_EMPLOYEE_DISCOUNT = "v1/promotion/employee/discount";
