import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { DeliveryOptionId } from "@/services/delivery/types";
import { setterFor } from "@/store/setterFor";

type PlaceState = {
  /** The name of the place of delivery, also when that is a home. */
  branchSelected: string | null;
  /**
   * Counts the choices of a place, so that prices load again even if only the sales channel
   * changes.
   */
  choices: number;
  /** The delivery option to continue with once the customer has an e-mail address for the shop. */
  interruptedOption: DeliveryOptionId | null;
};

const initialState: PlaceState = { branchSelected: null, choices: 0, interruptedOption: null };

export const geolocationSlice = createSlice({
  name: "geolocation",
  initialState,
  reducers: {
    setBranchSelected(state, { payload }: PayloadAction<string | { name: string }>) {
      state.branchSelected = typeof payload === "string" ? payload : payload.name;
      state.choices += 1;
    },
    clearBranchSelected(state) {
      state.branchSelected = null;
    },
    setInterruptedOption: setterFor<PlaceState>()("interruptedOption"),
  },
});

export const { setBranchSelected, clearBranchSelected, setInterruptedOption } =
  geolocationSlice.actions;
