import type { Product } from "@/services/catalog/types";

export const MOST_SUGGESTIONS = 3;

export type Suggestion = {
  id: string;
  itemId: string;
  name: string;
  image: string;
  price: number;
  originalPrice?: number;
};

/** A suggestion shows the offer's `price`, not its `promotionPrice`. */
export function suggestionsOf(products: Product[]): Suggestion[] {
  const all = products.flatMap(({ productId: id, productName: name, items }) =>
    items.flatMap(({ itemId, images, sellers }) => {
      const { price = 0, listPrice, availableQuantity } = sellers[0]?.commertialOffer ?? {};
      if (availableQuantity === 0) return [];
      const originalPrice = listPrice && listPrice !== price ? listPrice : undefined;
      return { id, itemId, name, image: images[0]?.imageUrl ?? "", price, originalPrice };
    }),
  );
  return all.slice(0, MOST_SUGGESTIONS);
}
