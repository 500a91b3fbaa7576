import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { DeliveryAvailability } from "@/services/delivery/types";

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
    setIsLoading(state, { payload }: PayloadAction<boolean>) {
      state.isLoading = payload;
    },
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
  },
});

export const { setIsLoading, setDeliveryOptions, setError } = deliveryOptionsSlice.actions;
