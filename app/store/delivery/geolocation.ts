import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

type GeolocationState = {
  /** Name of the chosen delivery place. */
  branchSelected: string | null;
};

const initialState: GeolocationState = { branchSelected: null };

export const geolocationSlice = createSlice({
  name: "geolocation",
  initialState,
  reducers: {
    clearBranchSelected: () => initialState,
    setBranchSelected(state, { payload }: PayloadAction<string | { name: string }>) {
      state.branchSelected = typeof payload === "string" ? payload : payload.name;
    },
  },
});

export const { clearBranchSelected, setBranchSelected } = geolocationSlice.actions;
