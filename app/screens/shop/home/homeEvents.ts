import type { Product } from "@/services/catalog/types";
import type { BannerVariant } from "@/services/shop/types";
import { logSelectItem, logSelectPromotion } from "@/utils/ecommerceEvents";

export type BannerPlace = "HERO" | "TIMED" | "BANNER";

export function logBannerPress(place: BannerPlace, banner: BannerVariant) {
  const { productClusterId: id, alternativeTex: name } = banner;
  if (id && name) logSelectPromotion({ promotion_id: id, promotion_name: name });
  else console.warn(`[${place}] No se pudo enviar select_promotion. ID:`, id, "Name:", name);
}

export function logProductPress(product: Product, listName: string) {
  logSelectItem({
    item_list_id: "carrusel",
    item_list_name: listName,
    items: [
      {
        item_id: product.productId,
        item_name: product.productName,
        item_category: product.categories[0] || product.categoryId || undefined,
        price: product.items[0]?.sellers[0]?.commertialOffer?.price,
      },
    ],
  });
}
