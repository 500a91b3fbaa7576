import { useContext } from "react";
import { CoveredContext } from "@/components/kit/CoveredContext";
import { useIsInFront } from "@/components/kit/useIsInFront";

/**
 * The one rule for who is in front. From the top: a forced update, the dialogs of the app's hosts,
 * then what the screen in front has opened itself. A layer that this is false for waits: it takes
 * neither the back button nor the focus, and a `WindowLayer` isn't drawn at all.
 */
export function useIsOnTop(): boolean {
  const isCovered = useContext(CoveredContext);
  return useIsInFront() && !isCovered;
}
