import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { InformativePopUp } from "@/services/home/types";

type PopUpState = {
  popUp: InformativePopUp | null;
  isLoading: boolean;
  error: string | null;
  fetchedPopUp: boolean;
};

const initialState: PopUpState = {
  popUp: null,
  isLoading: false,
  error: null,
  fetchedPopUp: false,
};

export const popUpsSlice = createSlice({
  name: "informativePopUp",
  initialState,
  reducers: {
    setIsLoadingPopUp(state, { payload }: PayloadAction<boolean>) {
      state.isLoading = payload;
      state.error = null;
    },
    setPopUpSuccess: (_state, { payload }: PayloadAction<InformativePopUp>) => ({
      ...initialState,
      popUp: payload,
      fetchedPopUp: true,
    }),
    setPopUpError(state, { payload }: PayloadAction<string>) {
      state.isLoading = false;
      state.error = payload;
    },
    clearPopUp: () => initialState,
  },
});

export const { setIsLoadingPopUp, setPopUpSuccess, setPopUpError, clearPopUp } =
  popUpsSlice.actions;
