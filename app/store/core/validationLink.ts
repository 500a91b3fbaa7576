import type { Dispatch } from "@reduxjs/toolkit";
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

/** The sheet's screen for a link out of a validation e-mail; null for any other link. */
export function sheetScreenOf(url: string | null): EmailSheetScreen | null {
  if (!url?.includes("validate-email")) return null;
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

/** How the user came to choose an e-mail before leaving for the mailbox, if the phone knows. */
export function restoreFlowMode(): AppThunk<Promise<FlowMode | undefined>> {
  return async (dispatch) => {
    const mode = await readFlowMode();
    if (mode) dispatch(setFlowMode(mode));
    return mode;
  };
}
