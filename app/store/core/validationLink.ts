import type { Dispatch } from "@reduxjs/toolkit";
import { navigate } from "@/navigation/ref";
import {
  type EmailSheetScreen,
  type FlowMode,
  setFlowMode,
  setNavigateToScreen,
} from "@/store/session/ecommerce";
import { readFlowMode } from "@/store/session/shopEntry.thunks";
import type { AppThunk } from "@/store/store";
import { getParamFromUrl } from "@/utils/getParamFromUrl";

/** Where the online shop's e-mail sheet goes on after the server has judged an address. */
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

/** The sheet's screen for a link out of a validation e-mail; null for any other link. */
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

/** Brings the user to what the online shop's e-mail sheet says of the address, or on to the shop. */
export function followValidationLink(url: string): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    try {
      if (!sheetScreenOf(url)) return;
      // How the user came to choose an e-mail before leaving for the mailbox, if the phone knows.
      const mode = await readFlowMode();
      if (mode) dispatch(setFlowMode(mode));
      // Who has an address already and was on the way to the shop goes on there.
      if (getState().user.user?.emailEcommerce && mode !== "profile") navigate("Commerce");
      else handleDeepLink(url, dispatch);
    } catch (error) {
      console.error("Error processing initial URL:", error);
    }
  };
}
