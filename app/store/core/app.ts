import { createSlice } from "@reduxjs/toolkit";
import type { VersionStatus } from "@/services/version/types";
import { sessionEnded } from "@/store/sessionEnded";
import { setterFor } from "@/store/setterFor";

type AppState = {
  /** Calls of several screens set this flag. For the call of one screen take `useLoading`. */
  isLoading: boolean;
  isInitLoading: boolean;
  appStatus: VersionStatus | null;
  isLoginLoading: boolean;
};

const initialState: AppState = {
  isLoading: false,
  isInitLoading: false,
  appStatus: null,
  isLoginLoading: false,
};

const set = setterFor<AppState>();

export const appSlice = createSlice({
  name: "app",
  initialState,
  reducers: {
    setIsLoading: set("isLoading"),
    setIsInitLoading: set("isInitLoading"),
    setAppStatus: set("appStatus"),
    setLoginLoading: set("isLoginLoading"),
  },
  extraReducers: (builder) => {
    builder.addCase(sessionEnded, ({ appStatus }) => ({ ...initialState, appStatus }));
  },
});

export const { setIsLoading, setIsInitLoading, setAppStatus, setLoginLoading } = appSlice.actions;
