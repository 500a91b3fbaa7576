import { useEffect, useState } from "react";
import { useIsInFront } from "@/components/kit/useIsInFront";
import { appState } from "@/platform/appState";

const NEW_MS = 1000;

/**
 * The time when the screen or the app last came to the front. Don't read the clock while rendering:
 * the React Compiler keeps the first result, which may then be shown for days.
 */
export function useNow(): Date {
  const isInFront = useIsInFront();
  const [now, setNow] = useState(() => new Date());
  useEffect(() => {
    if (!isInFront) return;
    // A screen that has just opened keeps its first value, so that effects don't run twice.
    setNow((last) => (Math.abs(Date.now() - last.getTime()) < NEW_MS ? last : new Date()));
    return appState.onChange((state) => {
      if (state === "active") setNow(new Date());
    });
  }, [isInFront]);
  return now;
}
