import { useEffect } from "react";
import { followPendingLink, handleCheckoutDeepLink } from "@/entry/paymentLinkRouter";
import { links } from "@/platform/links";
import { restorePayments } from "@/store/checkout/paymentStorage";
import { useAppDispatch, useAppSelector } from "@/store/hooks";

let usedLaunchLink: string | null = null;

/**
 * The link that started the app counts once, whoever signs in later. Android keeps this module
 * alive when the user leaves by the back button; another link may then start the app again.
 */
async function followLaunchLink() {
  try {
    const url = await links.launchLink();
    if (url === usedLaunchLink) return;
    usedLaunchLink = url;
    await handleCheckoutDeepLink(url);
  } catch (error) {
    console.error("Error processing initial deep link:", error);
  }
}

/** Brings the customer back from the payment pages, also when the way leads over the login. */
export function DeepLinkHandler() {
  const dispatch = useAppDispatch();
  const isAuth = useAppSelector(({ auth }) => auth.isAuth);

  useEffect(() => links.onLink(handleCheckoutDeepLink), []);

  useEffect(() => {
    const isReady = isAuth ? dispatch(restorePayments()) : Promise.resolve();
    isReady
      .then(followLaunchLink)
      .then(followPendingLink)
      .catch((error) => console.error("Error processing pending deep link:", error));
  }, [isAuth, dispatch]);

  return null;
}
