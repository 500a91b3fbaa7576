import { EmployeeDiscountApi } from "@/services/benefits/EmployeeDiscountApi";
import {
  setEmployeeDiscountError,
  setEmployeeDiscountTokenError,
  setEmployeeList,
  setErrorIsEmployee,
  setIsActualEmployee,
  setIsEmployee,
  setIsLoadingEmployeeDiscount,
  setIsLoadingIsEmployee,
  setIsLoadingUserBalanceTokenList,
  setUserBalanceTokenList,
} from "@/store/benefits/employeeDiscountSucursales";
import { fill } from "@/store/fill";
import { newestOnly } from "@/store/lateAnswers";
import type { AppThunk } from "@/store/store";

const SHOWN_TOKENS = 2;

export const checkIsEmployeeAction = () =>
  fill("isEmployee", () => new EmployeeDiscountApi().checkIsEmployee(), {
    loading: setIsLoadingIsEmployee,
    loaded: ({ isEmployee, isActualEmployee }) => [
      setIsEmployee(isEmployee),
      setIsActualEmployee(isActualEmployee),
    ],
    failed: setErrorIsEmployee,
  });

export const setEmployeeListAction = () =>
  fill("employeeList", () => new EmployeeDiscountApi().fetchEmployeeList(), {
    loading: setIsLoadingEmployeeDiscount,
    loaded: ({ employeeDiscountList }) => setEmployeeList(employeeDiscountList),
    failed: setEmployeeDiscountError,
  });

export function getBenefitTokenListAction(dni: string): AppThunk<Promise<void>> {
  return (dispatch, getState) => {
    const held = () => getState().employeeDiscountSucursales;
    const load = newestOnly("employeeTokens", async (send) => {
      const today = new Date().toISOString().slice(0, 10);
      const isHeld = held().userBalanceTokenList?.tokens?.at(-1)?.fechaToken === today;
      send(setEmployeeDiscountTokenError(false));
      send(setIsLoadingUserBalanceTokenList(!isHeld));
      if (isHeld) return;

      const result = await new EmployeeDiscountApi().getEmployeeTokenList(dni);
      // If another account was chosen meanwhile, these tokens must not appear under its name.
      const chosen = held().selectedEmployee;
      if (chosen && chosen.dni !== dni) return;
      if (result.kind === "ok") {
        const { saldo, tokens } = result.userBalanceTokenList;
        send(setUserBalanceTokenList({ saldo, tokens: tokens.slice(-SHOWN_TOKENS) }));
      }
      send(setEmployeeDiscountTokenError(result.kind !== "ok"));
      send(setIsLoadingUserBalanceTokenList(false));
    });
    return dispatch(load);
  };
}
