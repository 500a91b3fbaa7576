import { getProductKey } from "@/services/cart/cartUtils";
import type { Product, Sku } from "@/services/catalog/types";
import { type OfferPrice, priceOfOffer } from "@/store/catalog/prices";

export type ProductRow = OfferPrice &
  Pick<Sku, "measurementUnit" | "unitMultiplier"> &
  Pick<
    Product,
    | "rating"
    | "minimumAllowedQuantity"
    | "maximumAllowedQuantity"
    | "favoriteStatus"
    | "benefits"
    | "isMyNorvale"
    | "categoryId"
    | "categories"
  > & { id: string; itemId: string | null; name: string; image: string; sellerId?: string };

/** One row for each SKU that is not known to be sold out. */
export function adaptSearchResults(products: Product[] = []): ProductRow[] {
  return products.flatMap((product) =>
    product.items
      .filter(({ sellers }) => sellers[0]?.commertialOffer?.availableQuantity !== 0)
      .map((sku) => rowOf(product, sku)),
  );
}

export const rowKey = ({ id, itemId }: ProductRow) => getProductKey(id, itemId);

function rowOf(product: Product, sku: Sku): ProductRow {
  const [seller] = sku.sellers;
  return {
    ...priceOfOffer(seller?.commertialOffer, product.isMyNorvale),
    id: product.productId,
    itemId: sku.itemId || null,
    name: product.productName,
    image: sku.images[0]?.imageUrl ?? "",
    sellerId: seller?.sellerId,
    measurementUnit: sku.measurementUnit,
    unitMultiplier: sku.unitMultiplier,
    rating: product.rating,
    minimumAllowedQuantity: product.minimumAllowedQuantity,
    maximumAllowedQuantity: product.maximumAllowedQuantity,
    favoriteStatus: product.favoriteStatus,
    benefits: product.benefits,
    isMyNorvale: product.isMyNorvale,
    categoryId: product.categoryId,
    categories: product.categories,
  };
}
