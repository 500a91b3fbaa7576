import { useEffect, useState } from "react";

const DOUBLE_TAP_MS = 500;

/** True until the caller has been in sight for longer than a double tap takes. */
export function useIsJustShown(isInSight = true): boolean {
  const [isSettled, setIsSettled] = useState(false);
  useEffect(() => {
    if (!isInSight) return;
    const timer = setTimeout(() => setIsSettled(true), DOUBLE_TAP_MS);
    return () => {
      clearTimeout(timer);
      setIsSettled(false);
    };
  }, [isInSight]);
  return !isSettled;
}
