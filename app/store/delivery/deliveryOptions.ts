import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { DeliveryAvailability } from "@/services/delivery/types";
import { setterFor } from "@/store/setterFor";

type DeliveryOptionsState = {
  deliveryOptions: DeliveryAvailability | null;
  isLoading: boolean;
  error: string | null;
  fetched: boolean;
};

const initialState: DeliveryOptionsState = {
  deliveryOptions: null,
  isLoading: false,
  error: null,
  fetched: false,
};

export const deliveryOptionsSlice = createSlice({
  name: "deliveryOptions",
  initialState,
  reducers: {
    setIsLoading: setterFor<DeliveryOptionsState>()("isLoading"),
    setDeliveryOptions(state, { payload }: PayloadAction<DeliveryAvailability>) {
      state.deliveryOptions = payload;
      state.fetched = true;
      state.error = null;
    },
    setError(state, { payload }: PayloadAction<string>) {
      state.error = payload;
      state.isLoading = false;
      state.fetched = false;
    },
    clearDeliveryOptions: () => initialState,
  },
});

export const { setIsLoading, setDeliveryOptions, setError, clearDeliveryOptions } =
  deliveryOptionsSlice.actions;
