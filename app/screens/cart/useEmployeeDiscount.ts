import { useEffect, useEffectEvent, useState } from "react";
import { setEmployeeDiscountTokenError } from "@/store/benefits/employeeDiscount";
import {
  applyEmployeeDiscount,
  getEmployeeDiscountRemaining,
} from "@/store/cart/checkoutData.thunks";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { withoutSeparators } from "@/utils/formPatterns";

export function useEmployeeDiscount(visible: boolean, onApplied: () => void) {
  const dispatch = useAppDispatch();
  const slice = useAppSelector(({ employeeDiscount }) => employeeDiscount);
  const [token, setToken] = useState("");
  const [isAsked, setIsAsked] = useState(false);
  const [usedToken, setUsedToken] = useState("");
  if (!visible && (token || isAsked)) {
    setToken("");
    setIsAsked(false);
  }

  // If only the answer was lost, the token in the cart shows that the discount was applied.
  const isHeld = useAppSelector(
    ({ cart }) =>
      usedToken !== "" && cart.selectedSubCart?.checkoutCustomData?.employeeToken === usedToken,
  );
  const noteApplied = useEffectEvent(onApplied);
  useEffect(() => {
    if (isHeld) noteApplied();
  }, [isHeld]);

  const isLoading = slice.isLoadingUserBalanceTokenList || slice.isLoadingEmployeeDiscount;
  const answer = isAsked && !slice.error ? slice.userBalanceTokenList : null;
  return {
    token,
    isLoading,
    hasError: isAsked && slice.error,
    balanceData: answer && (answer.remainingEmployeeDiscount ?? 0),
    onType: (text: string) => setToken(withoutSeparators(text)),
    onCheckBalance() {
      if (!token || isLoading) return;
      setIsAsked(true);
      dispatch(setEmployeeDiscountTokenError(false));
      dispatch(getEmployeeDiscountRemaining(token));
    },
    async onUseDiscount() {
      setUsedToken(token);
      const { success } = await dispatch(applyEmployeeDiscount(token));
      if (success) onApplied();
    },
    onClearError: () => dispatch(setEmployeeDiscountTokenError(false)),
  };
}
