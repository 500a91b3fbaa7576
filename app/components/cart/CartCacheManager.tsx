import { useCartCacheRevalidation } from "@/store/cart/useCartCacheRevalidation";
import { useAppSelector } from "@/store/hooks";

/**
 * Reads the sub-carts again regularly, while the app is in front and the user is logged in to the
 * shop.
 */
export function CartCacheManager() {
  const enabled = useAppSelector((state) => Boolean(state.ecommerceLogin.data?.sessionToken));
  useCartCacheRevalidation({ enabled });
  return null;
}
