import type { Drawing } from "../pictures/types";

export type Cents = number;

export type Promotion = { name: string } & (
  | { kind: "percent"; percent: number }
  /** A percentage off for members of the loyalty programme. */
  | { kind: "member"; percent: number }
  /** Of every `take` units, `pay` are charged: 2x1, 3x2. */
  | { kind: "nForM"; take: number; pay: number }
  /** Every second unit costs `percent` per cent less. */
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
  /** Only departments have an icon. */
  icon?: string;
}

export interface Product {
  id: string;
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
  /** Goods by weight ("kg") are sold in steps of `multiplier` kilos; "un" has a multiplier of 1. */
  unit: "un" | "kg";
  multiplier: number;
  promotion?: Promotion;
  minQuantity?: number;
  maxQuantity?: number;
  /** Sold in a bottle with a deposit. */
  isReturnable: boolean;
  largeStoresOnly: boolean;
  /** The customer can't choose the colour or model, only state a preference. */
  isAssorted: boolean;
  specs: Record<string, string>;
  skus: [Sku, ...Sku[]];
}

export interface Sku {
  id: string;
  /** A valid EAN-13. */
  ean: string;
  product: Product;
  name: string;
  color?: string;
  size?: string;
  /** The price of one `unit`: goods by weight are priced by the kilo. */
  listPrice: Cents;
  /** `listPrice` less the promotion, if that is of the kind "percent" or "member". */
  price: Cents;
  /** In units; for goods by weight, in steps of `multiplier` kilos. */
  stock: number;
  drawing?: Drawing;
}
