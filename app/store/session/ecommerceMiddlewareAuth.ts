import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

type EcommerceMiddlewareAuthState = {
  accessToken: string | null;
  expiresAtMs: number | null;
  status: "idle" | "loading" | "error";
  error: string | null;
};

type ServiceToken = { accessToken: string | null; expiresAtMs: number };

const initialState: EcommerceMiddlewareAuthState = {
  accessToken: null,
  expiresAtMs: null,
  status: "idle",
  error: null,
};

/**
 * The token for the commerce middleware belongs to the app, not to the user, so it outlives a
 * logout.
 */
export const ecommerceMiddlewareAuthSlice = createSlice({
  name: "ecommerceMiddlewareAuth",
  initialState,
  reducers: {
    setMiddlewareServiceToken(_state, { payload }: PayloadAction<ServiceToken>) {
      return { ...payload, status: "idle", error: null };
    },
    clearMiddlewareServiceToken: () => initialState,
    setMiddlewareTokenLoading(state) {
      state.status = "loading";
      state.error = null;
    },
    setMiddlewareTokenError(state, { payload }: PayloadAction<string>) {
      state.status = "error";
      state.error = payload;
    },
  },
});

export const {
  setMiddlewareServiceToken,
  clearMiddlewareServiceToken,
  setMiddlewareTokenLoading,
  setMiddlewareTokenError,
} = ecommerceMiddlewareAuthSlice.actions;
