import { useEffect } from "react";
import { selectActiveCartId } from "@/store/cart/selectors";
import { setChildCartContext, syncToParentCart } from "@/store/cart/useCartContextSync";
import { useAppSelector } from "@/store/hooks";

/** Notes that the shop works on `cartId`, and returns it to the whole cart on unmount. */
export function useCartScreenContextSync(cartId: string | undefined) {
  const activeCartId = useAppSelector(selectActiveCartId);
  useEffect(() => {
    if (cartId && cartId !== activeCartId) setChildCartContext(cartId);
  }, [cartId, activeCartId]);
  // The return also runs on unmount: an iPhone's swipe back calls no handler.
  useEffect(() => syncToParentCart, []);
  return { syncToParentCart };
}
