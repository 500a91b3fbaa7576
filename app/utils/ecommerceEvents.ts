import { analytics } from "@/platform/analytics";

// The online shop's events bear the analytics platform's own names and carry no device id.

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

export const CartType = {
  FOOD: "food",
  NON_FOOD: "non_food",
  MARKETPLACE: "marketplace",
} as const;

export const Currency = { ARS: "ARS", USD: "USD" } as const;

/** Each event sends its own choice of these; one that is undefined is left out. */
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

/** Every parameter that an event can carry. */
type ParamsEvent = Record<TextParam, string | null | undefined> &
  Record<"value" | "shipping" | "shipping_cost", number | null | undefined> & {
    items: EventItem[];
    has_wishlist: boolean;
  };

type TextParam =
  | `item_list_${"id" | "name"}`
  | `${"category" | "promotion"}_${"id" | "name"}`
  | `${"cart" | "wishlist" | "store" | "pickup_point" | "transaction"}_id`
  | `${"list" | "cart" | "payment"}_type`
  | `delivery_${"method" | "subtype"}`
  | `selected_slot_${"date" | "window"}`
  | "add_method"
  | "coupon"
  | "search_term"
  | "shipping_tier"
  | "source";

type Name = keyof ParamsEvent;

/** The logger of an event: it sends `always` as they are, `ifSet` unless empty or 0, and never fails. */
function logger<Always extends Name, IfSet extends Name = never>(
  event: string,
  always: Always[],
  ifSet: IfSet[] = [],
) {
  return async (given: Pick<ParamsEvent, Always> & Partial<Pick<ParamsEvent, IfSet>>) => {
    const params: Partial<ParamsEvent> = given;
    const names = [...always, ...ifSet.filter((name) => params[name] || params[name] === false)];
    const sent = (name: Name) => (name === "items" ? params.items?.map(defined) : params[name]);
    try {
      await analytics.logEvent(event, Object.fromEntries(names.map((n) => [n, sent(n)])));
    } catch {
      // Shopping goes on without statistics.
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
