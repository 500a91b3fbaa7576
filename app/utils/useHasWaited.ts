import { useEffect, useState } from "react";

export const SPINNER_MS = 2000;

/** Whether `condition` has held for `milliseconds` without a break. */
export function useHasWaited(milliseconds: number, condition = true): boolean {
  const [hasWaited, setHasWaited] = useState(false);
  useEffect(() => {
    if (!condition) return;
    const timer = setTimeout(() => setHasWaited(true), milliseconds);
    return () => {
      clearTimeout(timer);
      setHasWaited(false);
    };
  }, [condition, milliseconds]);
  return condition && hasWaited;
}
