import { CartNotice } from "@/components/cart/CartNotice";
import { setShowErrorToast } from "@/store/cart/cart";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { translate } from "@/texts/translate";

/** Says that an edit was put back. It lives at the root: the refusal may come screens later. */
export function CartErrorToast() {
  const dispatch = useAppDispatch();
  const isShown = useAppSelector(({ cart }) => cart.showErrorToast);
  if (!isShown) return null;
  return (
    <CartNotice
      type="error"
      primaryIcon
      title={translate("genericErrorText.title")}
      description={translate("genericErrorText.description")}
      onClose={() => dispatch(setShowErrorToast(false))}
    />
  );
}
