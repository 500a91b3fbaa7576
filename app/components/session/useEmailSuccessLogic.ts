import { useEffect, useEffectEvent, useState } from "react";
import { isConfirmed } from "@/components/session/confirmedEmail";
import { useEcommerceNavigationContext } from "@/components/session/EcommerceNavigationProvider";
import { tellFailure } from "@/components/session/tellFailure";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { clearNavigateToScreen, resetEmailCooldown } from "@/store/session/ecommerce";
import { ecommerceLoginSelector } from "@/store/session/ecommerceLogin";
import { getEcommerceLogin } from "@/store/session/ecommerceLogin.thunks";
import { openShopWhenLoggedIn } from "@/store/session/shopEntry.thunks";
import { useEcommerce } from "@/store/session/useEcommerce";

const PROFILE_SHOWS_MS = 1500;

/**
 * Saves the chosen address and logs in with it. Anybody can write a link that opens this screen, so
 * the address must be confirmed.
 */
export function useEmailSuccessLogic() {
  const dispatch = useAppDispatch();
  const { selectedEmail, flowMode, hideModal, ...flow } = useEcommerce();
  const { replace, resetNavigation, setOnCloseCallback } = useEcommerceNavigationContext();
  const user = useAppSelector((state) => state.user.user);
  const login = useAppSelector(ecommerceLoginSelector);
  const [email] = useState(
    selectedEmail && isConfirmed(selectedEmail, user) ? selectedEmail.email : null,
  );

  const begin = useEffectEvent(() => {
    if (email) {
      dispatch(resetEmailCooldown());
      flow.commitVerifiedEmail(email);
      dispatch(getEcommerceLogin(email)).then(tellFailure);
      if (flowMode !== "profile") return;
      const timer = setTimeout(hideModal, PROFILE_SHOWS_MS);
      return () => clearTimeout(timer);
    }
    dispatch(clearNavigateToScreen());
    if (selectedEmail) {
      flow.startEmailVerificationFlow(selectedEmail);
      replace("EmailWaiting");
    } else {
      resetNavigation();
    }
  });
  useEffect(() => begin(), []);

  const registerOnClose = useEffectEvent(setOnCloseCallback);
  useEffect(() => {
    if (!email || flowMode !== "full") return;
    registerOnClose(() => dispatch(openShopWhenLoggedIn()));
    return () => registerOnClose(undefined);
  }, [email, flowMode, dispatch]);

  async function handleContinue() {
    // The login that this screen started may have failed.
    const needsLogin = email && flowMode === "full" && !login.data;
    if (needsLogin && tellFailure(await dispatch(getEcommerceLogin(email)))) return;
    hideModal();
  }

  return { isConfirmed: email !== null, isLoading: login.isLoading, handleContinue };
}
