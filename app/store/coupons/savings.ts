import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

/** One month, as the back end sends it. */
type MonthlySavings = {
  month: string;
  year: number | string;
  abbr: string;
  totalAmount: number;
  totalSavings: number;
  categories: { title: string; icon: string; saving: number }[];
};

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

/** Shares its name with the coupons' slice: no action of one may be called like one of the other. */
export const savingsSlice = createSlice({
  name: "myCoupons",
  initialState,
  reducers: {
    setSavings: (_state, { payload }: PayloadAction<Savings>) => ({
      ...payload,
      loading: false,
      error: false,
    }),
    resetSavingsState: () => initialState,
  },
});

export const { setSavings, resetSavingsState } = savingsSlice.actions;
