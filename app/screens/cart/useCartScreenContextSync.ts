import { useEffect } from "react";
import { selectActiveCartId } from "@/store/cart/selectors";
import { setChildCartContext, syncToParentCart } from "@/store/cart/useCartContextSync";
import { useAppSelector } from "@/store/hooks";

export function useCartScreenContextSync(cartId: string | undefined) {
  const activeCartId = useAppSelector(selectActiveCartId);
  useEffect(() => {
    if (cartId && cartId !== activeCartId) setChildCartContext(cartId);
  }, [cartId, activeCartId]);
  // An iPhone's swipe back calls no handler of the page, but it unmounts the page.
  useEffect(() => syncToParentCart, []);
  return { syncToParentCart };
}
