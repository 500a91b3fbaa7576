import { useEffect, useEffectEvent } from "react";

const INTERVAL_MS = 3000;

/** Asks at once and then again and again, one question at a time, for as long as it is `isOn`. */
export function useEmailVerificationPolling(
  email: string | undefined,
  isOn: boolean,
  check: (email: string) => Promise<unknown>,
) {
  const ask = useEffectEvent(check);

  useEffect(() => {
    if (!isOn || !email) return;
    let isAsking = false;
    async function checkVerification(address: string) {
      if (isAsking) return;
      isAsking = true;
      await ask(address);
      isAsking = false;
    }
    checkVerification(email);
    const timer = setInterval(checkVerification, INTERVAL_MS, email);
    return () => clearInterval(timer);
  }, [email, isOn]);
}
