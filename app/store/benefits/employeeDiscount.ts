import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { Beneficiary, EmployeeToken } from "@/services/benefits/types";

/** `saldo` and `tokens` come from the stores, `remainingEmployeeDiscount` from the online shop. */
type EmployeeTokenList = {
  saldo?: number;
  tokens?: EmployeeToken[];
  remainingEmployeeDiscount?: number;
};

export type EmployeeDiscountState = {
  isLoadingEmployeeDiscount: boolean;
  isLoadingUserBalanceTokenList: boolean;
  error: boolean;
  selectedEmployee: Beneficiary | null;
  employeeList: Beneficiary[];
  userBalanceTokenList: EmployeeTokenList | null;
};

const initialState: EmployeeDiscountState = {
  isLoadingEmployeeDiscount: false,
  isLoadingUserBalanceTokenList: false,
  error: false,
  selectedEmployee: null,
  employeeList: [],
  userBalanceTokenList: null,
};

/**
 * Both employee slices are named "employeeDiscount", so each of these actions changes both,
 * whichever slice it is taken from.
 */
export const sharedReducers = {
  setIsLoadingEmployeeDiscount(state: EmployeeDiscountState, { payload }: PayloadAction<boolean>) {
    state.isLoadingEmployeeDiscount = payload;
  },
  setIsLoadingUserBalanceTokenList(
    state: EmployeeDiscountState,
    { payload }: PayloadAction<boolean>,
  ) {
    state.isLoadingUserBalanceTokenList = payload;
  },
  setEmployeeDiscountError(state: EmployeeDiscountState, { payload }: PayloadAction<boolean>) {
    state.error = payload;
  },
  setEmployeeDiscountTokenError(state: EmployeeDiscountState, { payload }: PayloadAction<boolean>) {
    state.error = payload;
  },
  setEmployeeSelected(state: EmployeeDiscountState, { payload }: PayloadAction<Beneficiary>) {
    state.selectedEmployee = payload;
  },
  setEmployeeList(state: EmployeeDiscountState, { payload }: PayloadAction<Beneficiary[]>) {
    state.employeeList = payload;
  },
  setUserBalanceTokenList(
    state: EmployeeDiscountState,
    { payload }: PayloadAction<EmployeeTokenList | null>,
  ) {
    state.userBalanceTokenList = payload;
  },
};

export const employeeDiscountSlice = createSlice({
  name: "employeeDiscount",
  initialState,
  reducers: { ...sharedReducers, resetEmployeeDiscountState: () => initialState },
});

export const {
  setIsLoadingEmployeeDiscount,
  setIsLoadingUserBalanceTokenList,
  setEmployeeDiscountError,
  setEmployeeDiscountTokenError,
  setEmployeeSelected,
  setEmployeeList,
  setUserBalanceTokenList,
  resetEmployeeDiscountState,
} = employeeDiscountSlice.actions;
