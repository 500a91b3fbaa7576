import { type Cents, percentOf, pesosOf } from "../cart/cents";
import { skuByEan } from "../catalog/catalog";
import { reduced, unitsNeeded } from "../catalog/promotions";
import type { Sku } from "../catalog/types";
import { argentineTime, DAY, now } from "../clock";
import type { Format, Store } from "../data/stores";

/** The stores' prices in per cent of the catalogue's. */
const LEVELS: Record<Format, number> = { PLAZON: 100, VECINAL: 100, RAUDA: 108, MAGNO: 95 };

/** Units in a pack, and the price of each unit in per cent of a single unit's price. */
const PACKS = [
  [1, 100],
  [6, 94],
  [12, 90],
] as const;

export function skuIn(store: Store, ean: string): Sku | undefined {
  const sku = skuByEan(ean);
  if (!sku || sku.product.group === "outside") return undefined;
  const needsRoom = sku.product.largeStoresOnly || sku.product.group === "electro";
  return store.isLarge || !needsRoom ? sku : undefined;
}

/** The price of one unit, or of `multiplier` kilos of goods by weight, before promotions. */
export function shelfPrice(store: Store, { listPrice, product }: Sku): Cents {
  return percentOf(listPrice * product.multiplier, LEVELS[store.format]);
}

export function savingOn(store: Store, sku: Sku, quantity: number): Cents {
  const { promotion } = sku.product;
  if (!promotion) return 0;
  const price = shelfPrice(store, sku);
  const sets = Math.floor(quantity / unitsNeeded(promotion));
  if (promotion.kind === "nForM") return sets * (promotion.take - promotion.pay) * price;
  if (promotion.kind === "secondUnit") return sets * percentOf(price, promotion.percent);
  return sets * (price - reduced(price, promotion));
}

export function scannedProductOf(store: Store, sku: Sku) {
  const price = shelfPrice(store, sku);
  const promotion = promotionOf(store, sku);
  // Reduced goods by weight: `price` is the reduced price, `promotion.price` the full price.
  const isMarkedDown = promotion?.type.norma_promo;
  return {
    description: sku.name,
    price: isMarkedDown ? promotion.price : pesosOf(price).toFixed(2),
    pr_price_nvl: promotion?.only_nvl ? promotion.price : null,
    pr_bulk_qnty: 1,
    sku: PACKS.filter(() => store.format === "MAGNO" && sku.product.group === "food").map(
      ([units, percent]) => ({ bulk_qty: units, price: pesosOf(percentOf(price, percent)) }),
    ),
    promotion: isMarkedDown ? { ...promotion, price: pesosOf(price) } : promotion,
  };
}

function promotionOf(store: Store, sku: Sku) {
  const { promotion, maxQuantity = 0, unit } = sku.product;
  if (!promotion) return undefined;
  const units = unitsNeeded(promotion);
  const dayIn = (days: number) => argentineTime(new Date(+now() + days * DAY)).slice(0, 10);
  return {
    title: promotion.name,
    subtitle: units > 1 ? `Llevando ${units} iguales` : undefined,
    price: pesosOf(Math.round(shelfPrice(store, sku) - savingOn(store, sku, units) / units)),
    valid_from: dayIn(-3),
    valid_until: dayIn(4),
    max_qnty: maxQuantity,
    only_nvl: promotion.kind === "member",
    type: { norma_promo: promotion.kind === "percent" && unit === "kg", dto_directo: units === 1 },
  };
}
