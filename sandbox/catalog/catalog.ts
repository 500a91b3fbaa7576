import { departments } from "./departments";
import { productOf } from "./productOf";
import { rowsOf } from "./rows";
import type { Product, Sku } from "./types";

const products = departments.flatMap(rowsOf).map(productOf);
const skus = products.flatMap((product) => product.skus);

const productsById = new Map(products.map((product) => [product.id, product]));
const skusById = new Map(skus.map((sku) => [sku.id, sku]));
const skusByEan = new Map(skus.map((sku) => [sku.ean, sku]));

/** The catalogue never changes: buying takes nothing from the stock. */
export const allProducts = (): readonly Product[] => products;

export const productById = (id: string): Product | undefined => productsById.get(id);
export const skuOf = (id: string): Sku | undefined => skusById.get(id);
export const skuByEan = (ean: string): Sku | undefined => skusByEan.get(ean);

export function skuNamed(beginning: string): Sku {
  const product = products.find(({ name }) => name.startsWith(beginning));
  if (!product) throw new Error(`The catalogue has no "${beginning}"`);
  return product.skus[0];
}
