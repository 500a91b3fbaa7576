import { EmployeeDiscountApi } from "@/services/benefits/EmployeeDiscountApi";
import {
  setEmployeeDiscountError,
  setEmployeeDiscountTokenError,
  setEmployeeList,
  setIsActualEmployee,
  setIsEmployee,
  setIsLoadingEmployeeDiscount,
  setIsLoadingIsEmployee,
  setIsLoadingUserBalanceTokenList,
  setUserBalanceTokenList,
} from "@/store/benefits/employeeDiscountSucursales";
import { newestOnly, untilLogout } from "@/store/lateAnswers";
import type { AppThunk } from "@/store/store";

const SHOWN_TOKENS = 2;

/** A failed check takes the discount from nobody who is known to have it. */
export const checkIsEmployeeAction = () =>
  untilLogout(async (send) => {
    send(setIsLoadingIsEmployee(true));
    const result = await new EmployeeDiscountApi().checkIsEmployee();
    if (result.kind === "ok") {
      send(setIsEmployee(result.isEmployee));
      send(setIsActualEmployee(result.isActualEmployee));
    }
    send(setIsLoadingIsEmployee(false));
  });

/** After a failure the accounts that are held stay. */
export const setEmployeeListAction = () =>
  newestOnly("employeeList", async (send) => {
    send(setEmployeeDiscountError(false));
    send(setIsLoadingEmployeeDiscount(true));
    const result = await new EmployeeDiscountApi().fetchEmployeeList();
    if (result.kind === "ok") send(setEmployeeList(result.employeeDiscountList));
    send(setEmployeeDiscountError(result.kind !== "ok"));
    send(setIsLoadingEmployeeDiscount(false));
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
      // These tokens must never stand under the name of an account that was chosen meanwhile.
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
