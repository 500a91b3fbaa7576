import { openProductList } from "@/components/catalog/openProductList";
import { usePlaceGuard } from "@/components/shop/usePlaceGuard";
import type { ProductsLink } from "@/services/shop/types";

export function useOpenProducts() {
  const guard = usePlaceGuard();
  return ({ productClusterId, categoryPath }: ProductsLink, carouselTitle?: string) =>
    guard(() => {
      const params = carouselTitle ? { carouselTitle } : undefined;
      if (productClusterId) openProductList({ value: productClusterId, isClusterId: true }, params);
      else if (categoryPath.length > 0) openProductList(categoryPath, params);
    });
}
