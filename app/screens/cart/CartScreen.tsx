import { type RouteProp, useRoute } from "@react-navigation/native";
import { useState } from "react";
import { CartNotice } from "@/components/cart/CartNotice";
import { CheckoutErrorScreen } from "@/components/cart/CheckoutErrorScreen";
import { LayoutCheckout } from "@/components/checkout/LayoutCheckout";
import { FrozenWhileCovered } from "@/components/kit/FrozenWhileCovered";
import { LoadingOverlay } from "@/components/kit/LoadingOverlay";
import type { CartRoutes } from "@/navigation/params/cart";
import { goBack } from "@/navigation/ref";
import { CartContent } from "@/screens/cart/CartContent";
import { CartQuestions } from "@/screens/cart/CartQuestions";
import { EmployeeDiscountModal } from "@/screens/cart/EmployeeDiscountModal";
import { EmptyCartButton } from "@/screens/cart/EmptyCartButton";
import { EmptyCartModal } from "@/screens/cart/EmptyCartModal";
import { emptyCart } from "@/screens/cart/emptyCart";
import { RepeatLastPurchase } from "@/screens/cart/RepeatLastPurchase";
import { ReplaceOptionBottomSheet } from "@/screens/cart/ReplaceOptionBottomSheet";
import { replaceOptionOf } from "@/screens/cart/replaceOptions";
import { useCartScreenContextSync } from "@/screens/cart/useCartScreenContextSync";
import { useCartVisit } from "@/screens/cart/useCartVisit";
import { useContinue } from "@/screens/cart/useContinue";
import { useRevealPhase } from "@/screens/cart/useRevealPhase";
import { useUndoableDeletion } from "@/screens/cart/useUndoableDeletion";
import { useViewCartEvent } from "@/screens/cart/useViewCartEvent";
import { ELECTRO_CART, FOOD_CART } from "@/services/cart/cartUtils";
import { CART_ERROR_KINDS } from "@/services/cart/errors";
import { deleteUnavailableItems } from "@/store/cart/cart.thunks";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { translate } from "@/texts/translate";

type Sheet = "empty" | "repeat" | "employee";

/** One sub-cart: the first step of the checkout. */
export function CartScreen() {
  const { params } = useRoute<RouteProp<CartRoutes, "Cart">>();
  const dispatch = useAppDispatch();
  const visit = useCartVisit(params?.groupId);
  const { cart, groupId, error, hasLines, isReady, isLoading } = visit;
  const phase = useRevealPhase(isLoading);
  const deletion = useUndoableDeletion(cart, visit.isFocused);
  const next = useContinue(visit, deletion.commitAll);
  const { syncToParentCart } = useCartScreenContextSync(isReady ? cart?.mainCartId : undefined);
  const isEmployee = useAppSelector(
    ({ ecommerceLogin }) => ecommerceLogin.data?.customerProfile?.norvaleEmployee,
  );
  const [sheet, setSheet] = useState<Sheet>();
  const [hasEdited, setHasEdited] = useState(false);
  const [hasRemovalFailed, setHasRemovalFailed] = useState(false);
  useViewCartEvent(isReady && !error ? cart : null, params?.groupId);

  function leave() {
    deletion.commitAll();
    syncToParentCart();
    goBack();
  }

  async function empty() {
    setSheet(undefined);
    visit.setIsEmptied(true);
    if (!(await dispatch(emptyCart()))) visit.setIsEmptied(false);
  }

  async function removeUnavailable() {
    const outcome = await dispatch(deleteUnavailableItems());
    setHasRemovalFailed(deleteUnavailableItems.rejected.match(outcome));
  }

  /** A sheet tells of its end once it is out of sight, when the next may be open already. */
  const sheetOf = (name: Sheet) => ({
    visible: sheet === name,
    onClose: () => setSheet((open) => (open === name ? undefined : open)),
  });

  if (error && error !== CART_ERROR_KINDS.MISSING_REGIONALIZATION && !isLoading) {
    return <CheckoutErrorScreen onRetry={visit.retry} onGoBack={leave} />;
  }
  const offersDiscount = isEmployee && !visit.isDiscountApplied && (hasLines || isLoading);
  return (
    <>
      <LayoutCheckout
        title={translate("checkout.cart.title")}
        activeStep="cart"
        goBack={leave}
        headerRightComponent={
          <EmptyCartButton disabled={!hasLines || isLoading} onPress={() => setSheet("empty")} />
        }
        hasOwnScroll
        currentTotal={hasLines ? cart?.totals.total : 0}
        totalDiscount={hasLines ? cart?.totals.discounts : 0}
        isLoadingTotal={isLoading || visit.isReckoning}
        minimumOrderValue={visit.minimum}
        isCartEmpty={!hasLines}
        onContinue={next.onContinue}
        continueDisabled={isLoading || !visit.mayGoOn || next.isSettling}
        onEmployeeDiscountPress={offersDiscount ? () => setSheet("employee") : undefined}
        employeeDiscountDisabled={!!groupId && groupId !== FOOD_CART && groupId !== ELECTRO_CART}
        employeeDiscountTooltipText={translate("checkout.employeeDiscount.externalSellersTooltip")}
      >
        <FrozenWhileCovered>
          <CartContent
            visit={visit}
            phase={phase}
            deletion={deletion}
            onEdit={() => setHasEdited(true)}
            onRemoveUnavailable={removeUnavailable}
            onChooseReplacement={next.askForReplacement}
            onRepeatLastPurchase={() => setSheet("repeat")}
          />
        </FrozenWhileCovered>
      </LayoutCheckout>
      {phase === 1 && !hasEdited && <LoadingOverlay opaque />}
      <ReplaceOptionBottomSheet {...next.replacementSheet} saved={replaceOptionOf(cart)} />
      <EmptyCartModal {...sheetOf("empty")} onConfirm={empty} />
      <RepeatLastPurchase {...sheetOf("repeat")} hasLines={hasLines} />
      <EmployeeDiscountModal
        {...sheetOf("employee")}
        discountApplied={visit.isDiscountApplied}
        onApplied={() => visit.setIsDiscountApplied(true)}
      />
      <CartQuestions visit={visit} hasIncompatibility={params?.hasIncompatibility} />
      {hasRemovalFailed && isReady && (
        <CartNotice
          type="error"
          description={translate("checkout.cart.deleteProductError")}
          onClose={() => setHasRemovalFailed(false)}
        />
      )}
    </>
  );
}
