import { useEffect, useState } from "react";

/** Longer than this no spinner hides what is held: in a store the next answer may take a minute. */
export const SPINNER_MS = 2000;

/** True once the condition has held for that long without a break; false at once when it ends. */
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
