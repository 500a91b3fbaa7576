import type { Buyable } from "@/components/catalog/useProductInCart";
import { type Product, SELLER_TYPES, type Sku } from "@/services/catalog/types";
import type { EventItem } from "@/utils/ecommerceEvents";

const OWN_SELLER = "1";

export function buyableOf(product: Product, sku: Sku | null): Buyable {
  const seller = sku?.sellers[0];
  const offer = seller?.commertialOffer;
  return {
    id: product.productId,
    itemId: sku?.itemId,
    name: product.productName,
    price: offer?.promotionPrice || offer?.price || 0,
    listPrice: offer?.listPrice ?? 0,
    image: sku?.images[0]?.imageUrl || product.imageUrl,
    sellerId: seller?.sellerId,
    minimumAllowedQuantity: product.minimumAllowedQuantity,
    maximumAllowedQuantity: product.maximumAllowedQuantity,
    measurementUnit: sku?.measurementUnit,
    unitMultiplier: sku?.unitMultiplier,
  };
}

export function viewedItemOf(product: Product): EventItem | null {
  const [sku] = product.items;
  const { sellerId, commertialOffer: offer } = sku?.sellers[0] ?? {};
  if (!product.productId || !product.productName || !product.brand || !offer?.price) return null;
  const isOtherSeller = sellerId ? sellerId !== OWN_SELLER : undefined;
  return {
    item_id: product.productId,
    item_name: product.productName,
    item_brand: product.brand,
    item_category: product.categories[0] ?? "",
    price: offer.price,
    sku_id: sku?.itemId || undefined,
    seller_id: sellerId,
    is_marketplace: product.sellerType !== SELLER_TYPES.SELLER || isOtherSeller,
  };
}
