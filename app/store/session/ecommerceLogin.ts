import { createSlice, isAnyOf } from "@reduxjs/toolkit";
import type { EcommerceLogin } from "@/services/session/types";
import {
  clearEcommerceLoginStorage,
  getEcommerceLogin,
  loadEcommerceLoginFromStorage,
  setEcommerceLoginData,
} from "@/store/session/ecommerceLogin.thunks";

type EcommerceLoginState = {
  data: EcommerceLogin | null;
  isLoading: boolean;
  error: string | null;
};

const initialState: EcommerceLoginState = { data: null, isLoading: false, error: null };

const LOGIN_FAILED = "Error de conexión al obtener los datos de login de ecommerce";
const LOAD_FAILED = "Error al cargar los datos de login desde storage";

/** `error` is null if a newer login has replaced this one, or if the user has logged out. */
function noteFailure(state: EcommerceLoginState, error: string | null) {
  if (error) Object.assign(state, { isLoading: false, error });
}

export const ecommerceLoginSlice = createSlice({
  name: "ecommerceLogin",
  initialState,
  reducers: {
    clearEcommerceLogin: () => initialState,
  },
  extraReducers: (builder) => {
    builder
      .addCase(getEcommerceLogin.rejected, (state, { payload = LOGIN_FAILED }) =>
        noteFailure(state, payload),
      )
      .addCase(loadEcommerceLoginFromStorage.rejected, (state, { payload = LOAD_FAILED }) =>
        noteFailure(state, payload),
      )
      .addMatcher(
        isAnyOf(getEcommerceLogin.pending, loadEcommerceLoginFromStorage.pending),
        (state) => {
          state.isLoading = true;
          state.error = null;
        },
      )
      .addMatcher(
        isAnyOf(
          getEcommerceLogin.fulfilled,
          loadEcommerceLoginFromStorage.fulfilled,
          clearEcommerceLoginStorage.fulfilled,
          setEcommerceLoginData,
        ),
        (_state, { payload }) => ({ data: payload, isLoading: false, error: null }),
      );
  },
});

export const { clearEcommerceLogin } = ecommerceLoginSlice.actions;

export const ecommerceLoginSelector = (state: { ecommerceLogin: EcommerceLoginState }) =>
  state.ecommerceLogin;
