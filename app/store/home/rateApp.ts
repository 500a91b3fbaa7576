import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

export type RateAppStatus = "ok" | "error";

/** How the last sending of a response ended. */
const initialState: { rateAppStatus: RateAppStatus | null } = { rateAppStatus: null };

export const rateAppSlice = createSlice({
  name: "rateapp",
  initialState,
  reducers: {
    setRateAppStatus(state, { payload }: PayloadAction<RateAppStatus>) {
      state.rateAppStatus = payload;
    },
  },
});

export const { setRateAppStatus } = rateAppSlice.actions;
