import { type RouteProp, useRoute } from "@react-navigation/native";
import { useState } from "react";
import { StyleSheet } from "react-native";
import { SpokenText } from "@/components/base/SpokenText";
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
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";
import { useBackAction } from "@/utils/useBackAction";
import { useHasWaited } from "@/utils/useHasWaited";

const { darkGrey200, outOfStockBackground } = colors.palette;

/** After "Continuar", a shorter wait than this shows no message. */
const SHORT_WAIT_MS = 2000;

type Sheet = "empty" | "repeat" | "employee";

/** Shows one sub-cart, not the whole cart. */
export function CartScreen() {
  const { params } = useRoute<RouteProp<CartRoutes, "Cart">>();
  const dispatch = useAppDispatch();
  const [isDiscountApplied, setIsDiscountApplied] = useState(false);
  const visit = useCartVisit(params?.groupId, () => setIsDiscountApplied(false));
  const { cart, groupId, error, hasLines, isReady, isLoading, lockReason } = visit;
  const phase = useRevealPhase(isLoading);
  const deletion = useUndoableDeletion(cart, visit.isFocused);
  const next = useContinue({
    cart,
    groupId,
    commitDeletions: deletion.commitAll,
    openDeliveryStep: visit.openDeliveryStep,
  });
  const isSlow = useHasWaited(SHORT_WAIT_MS, next.isSettling);
  const notice = lockReason ?? (isSlow ? "checkout.cart.updating" : undefined);
  const { syncToParentCart } = useCartScreenContextSync(isReady ? cart?.mainCartId : undefined);
  const isEmployee = useAppSelector(
    ({ ecommerceLogin }) => ecommerceLogin.data?.customerProfile?.norvaleEmployee,
  );
  const [sheet, setSheet] = useState<Sheet>();
  const [hasEdited, setHasEdited] = useState(false);
  const [hasRemovalFailed, setHasRemovalFailed] = useState(false);
  const [isToldIncompatible, setIsToldIncompatible] = useState(params?.hasIncompatibility ?? false);
  useViewCartEvent(isReady && !error ? cart : null, params?.groupId);

  /** The product lists behind this page need the shop to work on the whole cart again. */
  function closeCart() {
    deletion.commitAll();
    syncToParentCart();
  }

  function leave() {
    closeCart();
    goBack();
  }

  useBackAction(() => {
    closeCart();
    return false;
  });

  function open(name: Sheet) {
    next.withdraw();
    setSheet(name);
  }

  function empty() {
    setSheet(undefined);
    visit.empty();
  }

  async function removeUnavailable() {
    const outcome = await dispatch(deleteUnavailableItems());
    const hasFailed = deleteUnavailableItems.rejected.match(outcome);
    if (hasFailed) console.error("Error removing out of stock products:", outcome.payload);
    setHasRemovalFailed(hasFailed);
  }

  /** A sheet calls `onClose` again after it has closed, when the next sheet may already be open. */
  const sheetOf = (name: Sheet) => ({
    visible: sheet === name,
    onClose: () => setSheet((open) => (open === name ? undefined : open)),
  });

  const lacksPlace = error === CART_ERROR_KINDS.MISSING_REGIONALIZATION;
  if (error && !lacksPlace && !isLoading) {
    return <CheckoutErrorScreen onRetry={visit.retry} onGoBack={leave} />;
  }
  const offersDiscount = isEmployee && !isDiscountApplied && (hasLines || isLoading);
  return (
    <>
      <LayoutCheckout
        title={translate("checkout.cart.title")}
        activeStep="cart"
        goBack={leave}
        headerRightComponent={
          <EmptyCartButton disabled={!hasLines || isLoading} onPress={() => open("empty")} />
        }
        hasOwnScroll
        currentTotal={hasLines ? cart?.totals.total : 0}
        totalDiscount={hasLines ? cart?.totals.discounts : 0}
        isLoadingTotal={isLoading || (hasLines && visit.isTotalLoading)}
        minimumOrderValue={lockReason ? undefined : visit.minimum}
        isCartEmpty={!hasLines}
        onContinue={next.onContinue}
        continueDisabled={!visit.canContinue || next.isSettling}
        onEmployeeDiscountPress={offersDiscount ? () => open("employee") : undefined}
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
            onRepeatLastPurchase={() => open("repeat")}
          />
        </FrozenWhileCovered>
        {notice && !isLoading && <SpokenText tx={notice} style={styles.notice} />}
      </LayoutCheckout>
      {phase === 1 && !hasEdited && <LoadingOverlay opaque />}
      <ReplaceOptionBottomSheet {...next.replacementSheet} selectedOption={replaceOptionOf(cart)} />
      <EmptyCartModal {...sheetOf("empty")} onConfirm={empty} />
      <RepeatLastPurchase {...sheetOf("repeat")} hasLines={hasLines} />
      <EmployeeDiscountModal
        {...sheetOf("employee")}
        discountApplied={isDiscountApplied}
        onApplied={() => setIsDiscountApplied(true)}
      />
      <CartQuestions
        cart={cart}
        isReady={isReady}
        hasSheet={sheet !== undefined || next.replacementSheet.visible}
        isIncompatible={isToldIncompatible || (hasLines && Boolean(cart?.requiresDeliveryChange))}
        lacksPlace={lacksPlace}
        onChangeDelivery={() => setIsToldIncompatible(false)}
        onLeave={leave}
      />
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

const styles = StyleSheet.create({
  notice: {
    ...typography.styles.bodyXsBold("", darkGrey200),
    paddingHorizontal: spacing.medium,
    paddingVertical: spacing.extraSmall,
    textAlign: "center",
    backgroundColor: outOfStockBackground,
  },
});
