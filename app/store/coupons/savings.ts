import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { MonthlySavings } from "@/services/coupons/types";

type Savings = {
  savingsAmounts: { totalAmount: number; discountAmount: number } | null;
  /** Newest first. */
  savingsDataByMonth: MonthlySavings[];
};

type SavingsState = Savings & { loading: boolean; error: boolean };

const initialState: SavingsState = {
  savingsAmounts: null,
  loading: false,
  error: false,
  savingsDataByMonth: [],
};

/**
 * The slice of the coupons has the same name. An action that both slices defined would change both.
 */
export const savingsSlice = createSlice({
  name: "myCoupons",
  initialState,
  reducers: {
    setSavings: (_state, { payload }: PayloadAction<Savings>) => ({
      ...payload,
      loading: false,
      error: false,
    }),
    setError(state, { payload }: PayloadAction<boolean>) {
      state.error = payload;
      state.loading = false;
    },
    setLoading(state, { payload }: PayloadAction<boolean>) {
      state.loading = payload;
    },
    resetSavingsState: () => initialState,
  },
});

export const { setSavings, setError, setLoading, resetSavingsState } = savingsSlice.actions;
