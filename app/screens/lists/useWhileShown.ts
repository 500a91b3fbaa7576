import { useEffect, useRef } from "react";

/** For closing after a wait: a dialog that was left meanwhile must not close the next one. */
export function useWhileShown(action: () => void): () => void {
  const isShown = useRef(false);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);
  return () => {
    if (isShown.current) action();
  };
}
