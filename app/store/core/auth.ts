import { createSlice } from "@reduxjs/toolkit";
import type { LoginFailure } from "@/services/auth/AuthApi";
import { sessionEnded } from "@/store/sessionEnded";
import { setterFor } from "@/store/setterFor";

export type AuthState = {
  isAuth: boolean;
  /** A login has failed, and the login screen has not shown the error yet. */
  errorLogin: boolean;
  /**
   * True from a logout, or a start without Firebase's sign-in, until a login succeeds or fails. The
   * welcome screen then opens the login form.
   */
  login: boolean;
  /** The e-mail is confirmed, or the app has started with a signed-in user. Outlives a logout. */
  welcomeDone: boolean;
  errorType: LoginFailure["kind"] | null;
  isLoggingOut: boolean;
};

const initialState: AuthState = {
  isAuth: false,
  errorLogin: false,
  login: false,
  welcomeDone: false,
  errorType: null,
  isLoggingOut: false,
};

const set = setterFor<AuthState>();

export const authSlice = createSlice({
  name: "auth",
  initialState,
  reducers: {
    setAuth: set("isAuth"),
    setErrorLogin: set("errorLogin"),
    setLogin: set("login"),
    setWelcomeDone: set("welcomeDone"),
    setErrorType: set("errorType"),
    setLoggingOut: set("isLoggingOut"),
  },
  extraReducers: (builder) => {
    builder.addCase(sessionEnded, ({ welcomeDone }) => ({
      ...initialState,
      welcomeDone,
      login: true,
      isLoggingOut: true,
    }));
  },
});

export const { setAuth, setErrorLogin, setLogin, setWelcomeDone, setErrorType, setLoggingOut } =
  authSlice.actions;
