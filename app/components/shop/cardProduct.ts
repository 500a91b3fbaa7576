import type { Buyable } from "@/components/catalog/useProductInCart";
import type { Product, SellerEntry } from "@/services/catalog/types";
import { type OfferPrice, priceOfOffer } from "@/store/catalog/prices";

function getValidSeller(sellers: SellerEntry[] = []): SellerEntry | undefined {
  return sellers.find(({ commertialOffer }) => (commertialOffer?.price ?? 0) > 0) ?? sellers[0];
}

/**
 * The price on a product's card, and the item that the card adds to the cart. Both come from the
 * same seller's offer for the first SKU.
 */
export function cardProduct(product: Product): { shown: OfferPrice; buyable: Buyable } {
  const [sku] = product.items;
  const seller = getValidSeller(sku?.sellers);
  const offer = seller?.commertialOffer;
  const shown = priceOfOffer(offer, product.isMyNorvale);
  return {
    shown,
    buyable: {
      id: product.productId,
      itemId: sku?.itemId,
      name: product.productName,
      image: sku?.images[0]?.imageUrl,
      sellerId: seller?.sellerId,
      price: shown.originalPrice ? shown.price : (offer?.price ?? 0),
      listPrice: offer?.listPrice ?? 0,
      minimumAllowedQuantity: product.minimumAllowedQuantity,
      maximumAllowedQuantity: product.maximumAllowedQuantity,
      measurementUnit: sku?.measurementUnit,
      unitMultiplier: sku?.unitMultiplier,
    },
  };
}
