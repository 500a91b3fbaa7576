import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { VersionStatus } from "@/services/version/types";
import { sessionEnded } from "@/store/sessionEnded";

type AppState = {
  /** Shared by the screens whose data a thunk is loading. */
  isLoading: boolean;
  isInitLoading: boolean;
  /** The last successful version check's answer. */
  appStatus: VersionStatus | null;
  isLoginLoading: boolean;
};

const initialState: AppState = {
  isLoading: false,
  isInitLoading: false,
  appStatus: null,
  isLoginLoading: false,
};

export const appSlice = createSlice({
  name: "app",
  initialState,
  reducers: {
    setIsLoading(state, { payload }: PayloadAction<boolean>) {
      state.isLoading = payload;
    },
    setIsInitLoading(state, { payload }: PayloadAction<boolean>) {
      state.isInitLoading = payload;
    },
    setAppStatus(state, { payload }: PayloadAction<VersionStatus | null>) {
      state.appStatus = payload;
    },
    setLoginLoading(state, { payload }: PayloadAction<boolean>) {
      state.isLoginLoading = payload;
    },
  },
  extraReducers: (builder) => {
    builder.addCase(sessionEnded, ({ appStatus }) => ({ ...initialState, appStatus }));
  },
});

export const { setIsLoading, setIsInitLoading, setAppStatus, setLoginLoading } = appSlice.actions;
