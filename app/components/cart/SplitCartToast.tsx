import { CartNotice } from "@/components/cart/CartNotice";
import { setShowSplitCartToast } from "@/store/cart/cart";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { translate } from "@/texts/translate";

const SHOWN_MS = 5000;

export function SplitCartToast() {
  const dispatch = useAppDispatch();
  const isShown = useAppSelector(({ cart }) => cart.showSplitCartToast);
  if (!isShown) return null;
  return (
    <CartNotice
      description={translate("plp.splitCart.splitModal.description")}
      delayAutoDismiss={SHOWN_MS}
      onClose={() => dispatch(setShowSplitCartToast(false))}
    />
  );
}
