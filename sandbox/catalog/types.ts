import type { Drawing } from "../pictures/types";

/** Money is whole cents everywhere inside the sandbox; only answers carry pesos. */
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
  /** As lists show it: what it is, brand and size. */
  name: string;
  brand: string;
  size: string;
  description: string;
  /** 0 for what sells best on its shelf. */
  rank: number;
  categories: [department: Category, shelf: Category];
  seller: Seller;
  /** The cart it goes to; "outside" means one cart for each seller. */
  group: "food" | "electro" | "outside";
  /** "kg" is sold by weight, in steps of `multiplier` kilos; for "un" the multiplier is 1. */
  unit: "un" | "kg";
  multiplier: number;
  promotion?: Promotion;
  /** Bounds of the counted units in one cart line. */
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
  /** The same after a "percent" or "member" promotion; other promotions leave it alone. */
  price: Cents;
  /** Counted units. */
  stock: number;
  /** Absent where nobody has taken a picture yet. */
  drawing?: Drawing;
}
