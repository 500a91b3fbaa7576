import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

const initialState = { showEcommerceErrorAlerts: false };

export const modalErrorSlice = createSlice({
  name: "modalError",
  initialState,
  reducers: {
    setShowEcommerceErrorAlerts(state, { payload }: PayloadAction<boolean>) {
      state.showEcommerceErrorAlerts = payload;
    },
    toggleShowEcommerceErrorAlerts(state) {
      state.showEcommerceErrorAlerts = !state.showEcommerceErrorAlerts;
    },
  },
});

export const { setShowEcommerceErrorAlerts, toggleShowEcommerceErrorAlerts } =
  modalErrorSlice.actions;

export const modalErrorSelector = (state: { modalError: typeof initialState }) => state.modalError;
