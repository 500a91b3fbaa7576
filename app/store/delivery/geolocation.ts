import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

type GeolocationState = {
  /** Name of the chosen delivery place. */
  branchSelected: string | null;
  /** The option with which the set-up goes on once the customer has an address for the shop. */
  interruptedOption: string | null;
};

const initialState: GeolocationState = { branchSelected: null, interruptedOption: null };

export const geolocationSlice = createSlice({
  name: "geolocation",
  initialState,
  reducers: {
    setBranchSelected(state, { payload }: PayloadAction<string | { name: string }>) {
      state.branchSelected = typeof payload === "string" ? payload : payload.name;
    },
    setInterruptedOption(state, { payload }: PayloadAction<string | null>) {
      state.interruptedOption = payload;
    },
  },
});

export const { setBranchSelected, setInterruptedOption } = geolocationSlice.actions;
