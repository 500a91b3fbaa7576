import { createSlice } from "@reduxjs/toolkit";

const initialState = { popUp: null, isLoading: false, error: null, fetchedPopUp: false };

export const popUpsSlice = createSlice({
  name: "informativePopUp",
  initialState,
  reducers: { clearPopUp: () => initialState },
});

export const { clearPopUp } = popUpsSlice.actions;
