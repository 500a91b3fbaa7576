import { navigate } from "@/navigation/ref";
import { links } from "@/platform/links";
import { loadStoredUser } from "@/services/user/storedUser";
import { setAuth, setLogin, setWelcomeDone } from "@/store/core/auth";
import { setUser } from "@/store/core/user";
import { handleDeepLink, restoreFlowMode, sheetScreenOf } from "@/store/core/validationLink";
import { setNavigateToScreen } from "@/store/session/ecommerce";
import { loadEcommerceLoginFromStorage } from "@/store/session/ecommerceLogin.thunks";
import type { AppThunk } from "@/store/store";

/** Brings the last signed-in user back; false when there is none. */
export function restoreUser(): AppThunk<Promise<boolean>> {
  return async (dispatch) => {
    const user = await loadStoredUser();
    if (!user) return false;
    dispatch(setUser(user));
    dispatch(setAuth(true));
    dispatch(setLogin(false));
    dispatch(setWelcomeDone(true));
    if (user.emailEcommerce) dispatch(loadEcommerceLoginFromStorage());
    return true;
  };
}

/** Follows a link out of a validation e-mail: the online shop's e-mail sheet shows its result. */
export function followLink(url: string): AppThunk<Promise<void>> {
  return async (dispatch) => {
    try {
      if (!sheetScreenOf(url)) return;
      handleDeepLink(url, dispatch);
      await dispatch(restoreFlowMode());
    } catch (error) {
      console.error("Error processing link:", error);
    }
  };
}

export function followLaunchValidationLink(): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    try {
      const screen = sheetScreenOf(await links.launchLink());
      if (!screen) return;
      const { user } = getState().user;
      const mode = await dispatch(restoreFlowMode());
      // Who has an address already and was on the way to the shop goes on there.
      if (user?.emailEcommerce && mode !== "profile") navigate("Commerce");
      else dispatch(setNavigateToScreen(screen));
    } catch (error) {
      console.error("Error processing initial URL:", error);
    }
  };
}
