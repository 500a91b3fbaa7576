import { useEffect, useState } from "react";
import { useIsInFront } from "@/components/kit/useIsInFront";
import { appState } from "@/platform/appState";

/**
 * The time at which somebody last came to the screen: a drawing that asks the clock itself may keep
 * its first answer for days.
 */
export function useNow(): Date {
  const isInFront = useIsInFront();
  const [now, setNow] = useState(() => new Date());
  useEffect(() => {
    if (!isInFront) return;
    setNow(new Date());
    return appState.onChange((state) => {
      if (state === "active") setNow(new Date());
    });
  }, [isInFront]);
  return now;
}
