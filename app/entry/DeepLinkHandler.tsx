import { useEffect, useEffectEvent, useRef } from "react";
import { Constants } from "@/config/constants/Constants";
import {
  followPendingLink,
  handleCheckoutDeepLink,
  isPaymentLink,
} from "@/entry/paymentLinkRouter";
import { type Arrival, useContextNotifications } from "@/entry/useContextNotifications";
import { useCloseDialogs } from "@/entry/useDialogEnds";
import { links } from "@/platform/links";
import { navigationRef } from "@/routes/ref";
import { restorePayments } from "@/store/checkout/paymentStorage";
import { followValidationLink, isValidationLink } from "@/store/core/validationLink";
import { useAppDispatch, useAppSelector } from "@/store/hooks";

const { BACKGROUND, QUIT_STATE } = Constants.APP_STATES;

const isNobodyKnown = () =>
  navigationRef.isReady() && navigationRef.getRootState()?.routes[0]?.name === "SplashScreen";

export function DeepLinkHandler() {
  const dispatch = useAppDispatch();
  const isAuth = useAppSelector(({ auth }) => auth.isAuth);
  const { handleRoutingDynamicLinks } = useContextNotifications();
  const closeDialogs = useCloseDialogs();
  /** A later sign-in or logout must not follow the launch link again. */
  const hasStarted = useRef(false);

  async function follow(url: string, arrival: Arrival) {
    if (isPaymentLink(url)) return handleCheckoutDeepLink(url);
    if (!isValidationLink(url)) return handleRoutingDynamicLinks({ url }, arrival);
    // In a running app, signed-in users don't need this link: the e-mail sheet asks the server.
    if (arrival === QUIT_STATE || isNobodyKnown()) await dispatch(followValidationLink(url));
  }

  async function followLaunchLink() {
    if (hasStarted.current) return;
    hasStarted.current = true;
    try {
      const url = await links.launchLink();
      if (url) await follow(url, QUIT_STATE);
    } catch (error) {
      console.error("Error processing initial deep link:", error);
    }
  }

  const followNews = useEffectEvent((url: string) => {
    closeDialogs();
    follow(url, BACKGROUND);
  });
  useEffect(() => links.onLink(followNews), []);

  const followWaiting = useEffectEvent(async (isSignedIn: boolean) => {
    if (isSignedIn) await dispatch(restorePayments());
    await followLaunchLink();
    await followPendingLink();
  });
  useEffect(() => {
    followWaiting(isAuth).catch((error) =>
      console.error("Error processing pending deep link:", error),
    );
  }, [isAuth]);

  return null;
}
