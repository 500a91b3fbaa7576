export const GET_ECOMMERCE_HOME = "v1/catalog/home";
export const GET_ECOMMERCE_HOME_PRODUCTS = "v1/catalog/home/products";
export const GET_BANK_PROMOTIONS = "v1/catalog/home/bank-promotions";
