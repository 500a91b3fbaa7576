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
import type { AppThunk } from "@/store/store";
import { sessionNumber } from "@/utils/sessionNumber";

const SHOWN_TOKENS = 2;

export function checkIsEmployeeAction(): AppThunk<Promise<void>> {
  return async (dispatch) => {
    const session = sessionNumber();
    dispatch(setIsLoadingIsEmployee(true));
    const { isEmployee, isActualEmployee } = await new EmployeeDiscountApi().checkIsEmployee();
    if (session !== sessionNumber()) return;
    dispatch(setIsEmployee(isEmployee));
    dispatch(setIsActualEmployee(isActualEmployee));
    dispatch(setIsLoadingIsEmployee(false));
  };
}

/** After a failure the accounts that are held stay. */
export function setEmployeeListAction(): AppThunk<Promise<void>> {
  return async (dispatch) => {
    const session = sessionNumber();
    dispatch(setEmployeeDiscountError(false));
    dispatch(setIsLoadingEmployeeDiscount(true));
    const result = await new EmployeeDiscountApi().fetchEmployeeList();
    if (session !== sessionNumber()) return;
    if (result.kind === "ok") dispatch(setEmployeeList(result.employeeDiscountList));
    dispatch(setEmployeeDiscountError(result.kind !== "ok"));
    dispatch(setIsLoadingEmployeeDiscount(false));
  };
}

export function getBenefitTokenListAction(dni: string): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const held = () => getState().employeeDiscountSucursales;
    const today = new Date().toISOString().slice(0, 10);
    if (held().userBalanceTokenList?.tokens?.at(-1)?.fechaToken === today) {
      return void dispatch(setIsLoadingUserBalanceTokenList(false));
    }

    const session = sessionNumber();
    dispatch(setEmployeeDiscountTokenError(false));
    dispatch(setIsLoadingUserBalanceTokenList(true));
    const result = await new EmployeeDiscountApi().getEmployeeTokenList(dni);
    // These tokens must never stand under the name of an account that was chosen meanwhile.
    const chosen = held().selectedEmployee;
    if (session !== sessionNumber() || (chosen && chosen.dni !== dni)) return;
    if (result.kind === "ok") {
      const { saldo, tokens } = result.userBalanceTokenList;
      dispatch(setUserBalanceTokenList({ saldo, tokens: tokens.slice(-SHOWN_TOKENS) }));
    }
    dispatch(setEmployeeDiscountTokenError(result.kind !== "ok"));
    dispatch(setIsLoadingUserBalanceTokenList(false));
  };
}
