import { useEffect, useState } from "react";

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
