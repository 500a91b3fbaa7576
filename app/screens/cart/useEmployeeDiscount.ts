import { useState } from "react";
import { setEmployeeDiscountTokenError } from "@/store/benefits/employeeDiscount";
import { setSelectedSubCart } from "@/store/cart/cart";
import {
  applyEmployeeDiscount,
  getEmployeeDiscountRemaining,
} from "@/store/cart/checkoutData.thunks";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { withoutSeparators } from "@/utils/formPatterns";

/** From the typed token over its balance to the discount; each opening starts afresh. */
export function useEmployeeDiscount(visible: boolean, onApplied: () => void) {
  const dispatch = useAppDispatch();
  const slice = useAppSelector(({ employeeDiscount }) => employeeDiscount);
  const [token, setToken] = useState("");
  const [isAsked, setIsAsked] = useState(false);
  if (!visible && (token || isAsked)) {
    setToken("");
    setIsAsked(false);
  }

  const isLoading = slice.isLoadingUserBalanceTokenList || slice.isLoadingEmployeeDiscount;
  const answer = isAsked && !slice.error ? slice.userBalanceTokenList : null;
  return {
    token,
    isLoading,
    hasError: isAsked && slice.error,
    balance: answer && (answer.remainingEmployeeDiscount ?? 0),
    onType: (text: string) => setToken(withoutSeparators(text)),
    checkBalance() {
      if (!token || isLoading) return;
      setIsAsked(true);
      dispatch(setEmployeeDiscountTokenError(false));
      dispatch(getEmployeeDiscountRemaining(token));
    },
    async apply() {
      const { data } = await dispatch(applyEmployeeDiscount(token));
      if (!data) return;
      dispatch(setSelectedSubCart(data));
      onApplied();
    },
    clearError: () => dispatch(setEmployeeDiscountTokenError(false)),
  };
}
