import { useCartCacheRevalidation } from "@/store/cart/useCartCacheRevalidation";
import { useAppSelector } from "@/store/hooks";

/** Keeps a cart that is left open on the phone from going stale. */
export function CartCacheManager() {
  const enabled = useAppSelector((state) => Boolean(state.ecommerceLogin.data?.sessionToken));
  useCartCacheRevalidation({ enabled });
  return null;
}
