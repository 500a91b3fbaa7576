import { pathSegment } from "@/utils/pathSegment";

export const SEARCH_PRODUCTS = "/v1/catalog/products/search";
export const SEARCH_PRODUCTS_INTELLIGENT = "/v1/catalog/products/search/intelligent";
export const GET_TOP_SEARCHES = "/v1/catalog/products/search/top-searches";
export const GET_MEGA_MENU = "/v1/catalog/megamenu";

export const GET_PRODUCT = (productId: string) => `/v1/catalog/products/${pathSegment(productId)}`;
