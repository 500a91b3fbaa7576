import { analytics } from "@/platform/analytics";

// The online shop's events have the analytics platform's own names and carry no device id.

export const NameEvent = {
  VIEW_ITEM_LIST: "view_item_list",
  SELECT_ITEM: "select_item",
  VIEW_ITEM: "view_item",
  VIEW_CART: "view_cart",
  SEARCH: "search",
  SELECT_PROMOTION: "select_promotion",
  ADD_TO_CART: "add_to_cart",
  REMOVE_FROM_CART: "remove_from_cart",
  ADD_TO_WISHLIST: "add_to_wishlist",
  ADD_SHIPPING_INFO: "add_shipping_info",
  PURCHASE: "purchase",
} as const;

export const ParamsEvent = {
  ITEM_ID: "item_id",
  ITEM_NAME: "item_name",
  ITEM_CATEGORY: "item_category",
  ITEM_LIST_ID: "item_list_id",
  ITEM_LIST_NAME: "item_list_name",
  ITEM_BRAND: "item_brand",
  ITEM_VARIANT: "item_variant",
  PRICE: "price",
  QUANTITY: "quantity",
  CURRENCY: "currency",
  LIST_TYPE: "list_type",
  CATEGORY_ID: "category_id",
  CATEGORY_NAME: "category_name",
  PROMOTION_ID: "promotion_id",
  PROMOTION_NAME: "promotion_name",
  CREATIVE_NAME: "creative_name",
  CREATIVE_SLOT: "creative_slot",
  LOCATION_ID: "location_id",
  SEARCH_TERM: "search_term",
  VALUE: "value",
  ITEMS: "items",
  CART_ID: "cart_id",
  CART_TYPE: "cart_type",
  ADD_METHOD: "add_method",
  SKU_ID: "sku_id",
  SELLER_ID: "seller_id",
  TRANSACTION_ID: "transaction_id",
  PAYMENT_TYPE: "payment_type",
  WISHLIST_ID: "wishlist_id",
  HAS_WISHLIST: "has_wishlist",
  DELIVERY_METHOD: "delivery_method",
  DELIVERY_SUBTYPE: "delivery_subtype",
  SHIPPING_TIER: "shipping_tier",
  SELECTED_SLOT_DATE: "selected_slot_date",
  SELECTED_SLOT_WINDOW: "selected_slot_window",
  STORE_ID: "store_id",
  PICKUP_POINT_ID: "pickup_point_id",
  SHIPPING_COST: "shipping_cost",
  SOURCE: "source",
  SCREEN_NAME: "screen_name",
  SCREEN_STEP: "screen_step",
  FLOW: "flow",
  ORIGIN: "origin",
  CATEGORY: "category",
  BRAND: "brand",
  VARIANT: "variant",
  INDEX: "index",
  PAYMENT_METHOD: "payment_method",
  SHIPPING_METHOD: "shipping_method",
  COUPON: "coupon",
  DISCOUNT: "discount",
  TAX: "tax",
  SHIPPING: "shipping",
} as const;

export const CartType = {
  FOOD: "food",
  NON_FOOD: "non_food",
  MARKETPLACE: "marketplace",
} as const;

export const Currency = { ARS: "ARS", USD: "USD" } as const;

export type EventItem = {
  item_id?: string;
  item_name?: string;
  item_category?: string;
  item_brand?: string;
  price?: number;
  currency?: typeof Currency.ARS;
  quantity?: number | string;
  sku_id?: string;
  seller_id?: string;
  is_marketplace?: boolean;
  discount?: number;
};

type Amount = "value" | "shipping" | "shipping_cost";
type Text = Exclude<(typeof ParamsEvent)[keyof typeof ParamsEvent], Amount>;

type EventParams = Record<Amount, number | null | undefined> &
  Omit<Record<Text, string | null | undefined>, "items" | "has_wishlist"> & {
    items: EventItem[];
    has_wishlist: boolean;
  };

type Name = keyof EventParams;

/**
 * The fields of `always` are sent as they are, those of `ifSet` unless they are missing, "" or 0.
 */
function logger<Always extends Name, IfSet extends Name = never>(
  event: string,
  always: Always[],
  ifSet: IfSet[] = [],
) {
  return async (given: Pick<EventParams, Always> & Partial<Pick<EventParams, IfSet>>) => {
    const params: Partial<EventParams> = given;
    const names = [...always, ...ifSet.filter((name) => params[name] || params[name] === false)];
    const sent = (name: Name) => (name === "items" ? params.items?.map(defined) : params[name]);
    try {
      await analytics.logEvent(event, Object.fromEntries(names.map((n) => [n, sent(n)])));
    } catch {
      // Logging must not disturb the shopper.
    }
  };
}

function defined(item: EventItem): EventItem {
  return Object.fromEntries(Object.entries(item).filter(([, value]) => value !== undefined));
}

export const logViewItemList = logger(
  NameEvent.VIEW_ITEM_LIST,
  ["item_list_id", "item_list_name"],
  ["category_id", "category_name"],
);

export const logSelectItem = logger(
  NameEvent.SELECT_ITEM,
  ["item_list_id", "item_list_name", "items"],
  ["list_type"],
);

export const logViewItem = logger(NameEvent.VIEW_ITEM, ["items"]);

export const logViewCart = logger(
  NameEvent.VIEW_CART,
  ["items"],
  ["cart_id", "cart_type", "coupon"],
);

export const logSearch = logger(NameEvent.SEARCH, ["search_term"]);

export const logSelectPromotion = logger(NameEvent.SELECT_PROMOTION, [
  "promotion_id",
  "promotion_name",
]);

export const logAddToCart = logger(
  NameEvent.ADD_TO_CART,
  ["items", "value", "add_method"],
  ["cart_id"],
);

export const logRemoveFromCart = logger(
  NameEvent.REMOVE_FROM_CART,
  ["items", "value"],
  ["cart_id"],
);

export const logAddToWishlist = logger(
  NameEvent.ADD_TO_WISHLIST,
  ["items", "source"],
  ["wishlist_id", "has_wishlist"],
);

export const logAddShippingInfo = logger(
  NameEvent.ADD_SHIPPING_INFO,
  ["delivery_method", "delivery_subtype", "value"],
  [
    "cart_id",
    "shipping_tier",
    "selected_slot_date",
    "selected_slot_window",
    "store_id",
    "pickup_point_id",
    "items",
    "shipping_cost",
  ],
);

export const logPurchase = logger(
  NameEvent.PURCHASE,
  ["transaction_id", "value", "payment_type", "delivery_method", "delivery_subtype", "items"],
  ["cart_id", "shipping", "coupon"],
);
