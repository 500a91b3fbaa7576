import { useEffect, useRef } from "react";

/**
 * Returns a function that calls `action` only while the component is mounted: a dialog that was
 * closed during a wait must not close the next dialog.
 */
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
