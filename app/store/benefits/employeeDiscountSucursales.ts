import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { Beneficiary } from "@/services/benefits/types";
import { type EmployeeDiscountState, sharedReducers } from "@/store/benefits/employeeDiscount";

type EmployeeDiscountSucursalesState = EmployeeDiscountState & {
  /** An employee or somebody whom an employee lets share the discount. */
  isEmployee: boolean;
  isLoadingIsEmployee: boolean;
  isActualEmployee: boolean;
};

const initialState: EmployeeDiscountSucursalesState = {
  isLoadingEmployeeDiscount: false,
  isLoadingUserBalanceTokenList: true,
  error: false,
  selectedEmployee: null,
  employeeList: [],
  userBalanceTokenList: null,
  isEmployee: false,
  isLoadingIsEmployee: false,
  isActualEmployee: false,
};

export const employeeDiscountSucursalesSlice = createSlice({
  name: "employeeDiscount",
  initialState,
  reducers: {
    ...sharedReducers,
    setEmployeeSelected(state, { payload }: PayloadAction<Beneficiary>) {
      state.selectedEmployee = payload;
      state.userBalanceTokenList = null;
      state.error = false;
      state.isLoadingUserBalanceTokenList = true;
    },
    setIsEmployee(state, { payload }: PayloadAction<boolean>) {
      state.isEmployee = payload;
    },
    setIsLoadingIsEmployee(state, { payload }: PayloadAction<boolean>) {
      state.isLoadingIsEmployee = payload;
    },
    setIsActualEmployee(state, { payload }: PayloadAction<boolean>) {
      state.isActualEmployee = payload;
    },
  },
});

export const {
  setIsLoadingEmployeeDiscount,
  setIsLoadingUserBalanceTokenList,
  setEmployeeDiscountError,
  setEmployeeDiscountTokenError,
  setEmployeeSelected,
  setEmployeeList,
  setUserBalanceTokenList,
  setIsEmployee,
  setIsLoadingIsEmployee,
  setIsActualEmployee,
} = employeeDiscountSucursalesSlice.actions;
