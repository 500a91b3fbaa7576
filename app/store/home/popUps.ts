import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { InformativePopUp } from "@/services/home/types";

type PopUpState = { popUp: InformativePopUp | null; isLoading: boolean };

const initialState: PopUpState = { popUp: null, isLoading: false };

export const popUpsSlice = createSlice({
  name: "informativePopUp",
  initialState,
  reducers: {
    setIsLoadingPopUp(state, { payload }: PayloadAction<boolean>) {
      state.isLoading = payload;
    },
    setPopUpSuccess: (_state, { payload }: PayloadAction<InformativePopUp>) => ({
      popUp: payload,
      isLoading: false,
    }),
    clearPopUp: () => initialState,
  },
});

export const { setIsLoadingPopUp, setPopUpSuccess, clearPopUp } = popUpsSlice.actions;
