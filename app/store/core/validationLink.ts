import type { Dispatch } from "@reduxjs/toolkit";
import { navigate } from "@/routes/ref";
import {
  type EmailSheetScreen,
  type FlowMode,
  setFlowMode,
  setNavigateToScreen,
} from "@/store/session/ecommerce";
import { readFlowMode, restoreChosenEmail } from "@/store/session/shopEntry.thunks";
import type { AppThunk } from "@/store/store";
import { getParamFromUrl } from "@/utils/getParamFromUrl";

export function getScreenFromStatus(status: string): EmailSheetScreen {
  switch (status) {
    case "OK":
      return "EmailSuccess";
    case "EXPIRED":
      return "EmailExpired";
    case "INVALID":
    case "ERROR":
      return "Error";
    default:
      return "Email";
  }
}

export const isValidationLink = (url: string) => url.includes("validate-email");

function sheetScreenOf(url: string): EmailSheetScreen | null {
  if (!isValidationLink(url)) return null;
  const status = getParamFromUrl(url, "status");
  return status ? getScreenFromStatus(status) : null;
}

export function handleDeepLink(url: string, dispatch: Dispatch, mode?: FlowMode) {
  const screen = sheetScreenOf(url);
  if (!screen) return;
  if (mode === "profile" && screen === "EmailSuccess") {
    console.log("[handleDeepLink] Profile mode + EmailSuccess: skipping navigation");
    return;
  }
  dispatch(setNavigateToScreen(screen));
}

/** Makes the e-mail sheet show the result of the validation, or opens the shop. */
export function followValidationLink(url: string): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    try {
      if (!sheetScreenOf(url)) return;
      // The flow that the user was in before leaving the app for the mail.
      const mode = await readFlowMode();
      if (mode) dispatch(setFlowMode(mode));
      const hasAddress = getState().user.user?.emailEcommerce;
      if (hasAddress && mode !== "profile") return navigate("Commerce");
      await dispatch(restoreChosenEmail());
      handleDeepLink(url, dispatch);
    } catch (error) {
      console.error("Error processing initial URL:", error);
    }
  };
}
