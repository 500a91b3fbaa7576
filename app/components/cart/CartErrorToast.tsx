import { CartNotice } from "@/components/cart/CartNotice";
import { PREFERENCE_ERROR } from "@/services/cart/errors";
import { clearError, setShowErrorToast } from "@/store/cart/cart";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { translate } from "@/texts/translate";

/**
 * Says that a change to the cart or a product's note was not saved. Mounted at the root, because
 * the user may have gone to another screen by then.
 */
export function CartErrorToast() {
  const dispatch = useAppDispatch();
  const isPutBack = useAppSelector(({ cart }) => cart.showErrorToast);
  const isNoteLost = useAppSelector(({ cart }) => cart.error === PREFERENCE_ERROR);
  if (!isPutBack && !isNoteLost) return null;
  const title = translate(isPutBack ? "genericErrorText.title" : "pdp.preferenceErrorTitle");
  return (
    <CartNotice
      key={title}
      type="error"
      primaryIcon
      title={title}
      description={translate("genericErrorText.description")}
      onClose={() => dispatch(isPutBack ? setShowErrorToast(false) : clearError())}
    />
  );
}
