import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { DeliveryOptionId } from "@/services/delivery/types";
import { setterFor } from "@/store/setterFor";

type PlaceState = {
  /** Name of the chosen delivery place. */
  branchSelected: string | null;
  /** The option with which the set-up goes on once the customer has an address for the shop. */
  interruptedOption: DeliveryOptionId | null;
};

const initialState: PlaceState = { branchSelected: null, interruptedOption: null };

export const geolocationSlice = createSlice({
  name: "geolocation",
  initialState,
  reducers: {
    setBranchSelected(state, { payload }: PayloadAction<string | { name: string }>) {
      state.branchSelected = typeof payload === "string" ? payload : payload.name;
    },
    clearBranchSelected(state) {
      state.branchSelected = null;
    },
    setInterruptedOption: setterFor<PlaceState>()("interruptedOption"),
  },
});

export const { setBranchSelected, clearBranchSelected, setInterruptedOption } =
  geolocationSlice.actions;
