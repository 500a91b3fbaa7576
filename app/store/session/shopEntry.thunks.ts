import { Constants } from "@/config/constants/Constants";
import { getActiveRouteName, navigate, navigationRef } from "@/routes/ref";
import { readEmails } from "@/services/session/emailLists";
import type { EmailEntry } from "@/services/session/types";
import { setUser } from "@/store/core/user";
import {
  type FlowMode,
  hideModal,
  setEmailForVerification,
  setFlowMode,
  setSelectedEmail,
  showModal,
} from "@/store/session/ecommerce";
import { checkEmailVerification, sendEmailVerification } from "@/store/session/ecommerce.thunks";
import { getEcommerceLogin } from "@/store/session/ecommerceLogin.thunks";
import type { AppThunk } from "@/store/store";
import { load, remove, save } from "@/utils/storage";
import { watchSession } from "@/utils/watchSession";

const { ECOMMERCE_FLOW_MODE, ECOMMERCE_LAST_EMAIL, USER_INFO } = Constants.ASYNC_STORAGE;

const REFUSED = "the phone did not store it";

const isFlowMode = (mode: unknown): mode is FlowMode => mode === "full" || mode === "profile";

/** The phone stores the flow, because the app may end while the user reads mail. */
export async function readFlowMode(): Promise<FlowMode | undefined> {
  const mode = await load(ECOMMERCE_FLOW_MODE);
  return isFlowMode(mode) ? mode : undefined;
}

/** Opens the online shop, or the sheet in which the user chooses an e-mail address for the shop. */
export function enterOnlineShop(wanted?: FlowMode): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const stored = await readFlowMode();
    const hasAddress = Boolean(getState().user.user?.emailEcommerce);
    const mode = wanted ?? modeOfRoute() ?? stored ?? (hasAddress ? "full" : "profile");
    await dispatch(chooseFlowMode(mode));
    if (mode === "full" && hasAddress) return navigate("Commerce");
    dispatch(restoreChosenEmail());
    dispatch(showModal({ mode }));
  };
}

/** The phone may end the app while the user reads the mail. */
export const keepChosenEmail = (entry: EmailEntry) => save(ECOMMERCE_LAST_EMAIL, entry);

export const forgetChosenEmail = () => remove(ECOMMERCE_LAST_EMAIL);

/**
 * Selects the address that the user had chosen when the phone ended the app, and asks whether it has
 * been confirmed since.
 */
export function restoreChosenEmail(): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const [entry] = readEmails([await load(ECOMMERCE_LAST_EMAIL)]);
    const { user, ecommerce } = getState();
    if (!entry || !user.user || ecommerce.email.hasCompletedInitialSelection) return;
    dispatch(setEmailForVerification(entry));
    await dispatch(checkEmailVerification(entry.email));
  };
}

function modeOfRoute(): FlowMode | undefined {
  const route = navigationRef.isReady() && getActiveRouteName(navigationRef.getRootState());
  if (route === "FooterHome" || route === "Home") return "full";
  return route === "Profile" ? "profile" : undefined;
}

export function chooseFlowMode(mode: FlowMode): AppThunk<Promise<void>> {
  return async (dispatch) => {
    await save(ECOMMERCE_FLOW_MODE, mode);
    dispatch(setFlowMode(mode));
  };
}

export function closeEmailSheet(): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const isSaved = await save(ECOMMERCE_FLOW_MODE, getState().ecommerce.flowMode);
    if (!isSaved) console.warn("No se pudo persistir el flowMode al cerrar el modal:", REFUSED);
    dispatch(hideModal());
  };
}

/** Makes a confirmed address the user's address for the shop, and logs in with that address. */
export function commitVerifiedEmail(email: string): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const hasLeft = watchSession();
    const { user } = getState().user;
    if (!user) {
      console.warn("No se puede actualizar el email: usuario no encontrado.");
      return;
    }
    const updated = { ...user, emailEcommerce: email };
    const isSaved = await save(USER_INFO, updated);
    await forgetChosenEmail();
    if (!isSaved) console.error("Error al actualizar el email:", REFUSED);
    if (hasLeft()) return;

    dispatch(setUser(updated));
    dispatch(
      setSelectedEmail({
        email,
        isEcommerce: true,
        isValidated: true,
        firstName: user.nombre || "",
        lastName: user.apellido || "",
      }),
    );
    dispatch(sendEmailVerification(email));
    dispatch(getEcommerceLogin(email));
  };
}

/**
 * Opens the shop, or the delivery set-up if that was interrupted. Opens nothing without a login,
 * finished or running.
 */
export function openShopWhenLoggedIn(): AppThunk {
  return (_, getState) => {
    const { ecommerceLogin: login, geolocation } = getState();
    if (login.data || login.isLoading) {
      navigate(geolocation.interruptedOption ? "Delivery" : "Commerce");
    }
  };
}
