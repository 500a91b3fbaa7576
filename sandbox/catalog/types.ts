import type { Drawing } from "../pictures/types";

/** An amount in whole cents. The sandbox calculates in cents; its answers carry pesos. */
export type Cents = number;

export type Promotion = { name: string } & (
  | { kind: "percent"; percent: number }
  /** A percentage for members of the loyalty programme. */
  | { kind: "member"; percent: number }
  /** Of every `take` units, `pay` are charged: 2x1, 3x2. */
  | { kind: "nForM"; take: number; pay: number }
  /** Every second unit is `percent` cheaper. */
  | { kind: "secondUnit"; percent: number }
);

export interface Seller {
  /** "1" is the retailer itself. */
  id: string;
  name: string;
  type: "Seller" | "Externo" | "MarketPlace";
}

export interface Category {
  id: string;
  name: string;
  /** Such as "almacen" or "almacen/conservas". */
  path: string;
  /** Only departments have one. */
  icon?: string;
}

export interface Product {
  id: string;
  /** What the product is, its brand and its size, as lists show them. */
  name: string;
  brand: string;
  size: string;
  description: string;
  /** The place among the best sellers of its shelf, from 0. */
  rank: number;
  categories: [department: Category, shelf: Category];
  seller: Seller;
  /** The sub-cart that the product goes to; "outside" means one sub-cart for each seller. */
  group: "food" | "electro" | "outside";
  /** "kg" is sold by weight, in steps of `multiplier` kilos; for "un" the multiplier is 1. */
  unit: "un" | "kg";
  multiplier: number;
  promotion?: Promotion;
  /** The lowest and highest `quantity` of a cart line. */
  minQuantity?: number;
  maxQuantity?: number;
  /** Comes in a bottle that has to be handed back. */
  isReturnable: boolean;
  /** Small stores don't carry it, so a change of place can make it unavailable. */
  largeStoresOnly: boolean;
  /** The customer can't choose the colour or model, only state a preference. */
  isAssorted: boolean;
  /** Technical data, by label. */
  specs: Record<string, string>;
  skus: [Sku, ...Sku[]];
}

export interface Sku {
  id: string;
  /** A valid EAN-13. */
  ean: string;
  product: Product;
  /** The product's name, with colour and size where it has them. */
  name: string;
  color?: string;
  size?: string;
  /** For one `unit`: goods by weight are priced by the kilo. */
  listPrice: Cents;
  /** `listPrice` less a "percent" or "member" promotion; other promotions don't change it. */
  price: Cents;
  /** In units; for goods by weight, in steps of `multiplier` kilos. */
  stock: number;
  /** Absent where nobody has taken a picture yet. */
  drawing?: Drawing;
}
