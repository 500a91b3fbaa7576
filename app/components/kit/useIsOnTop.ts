import { useContext } from "react";
import { CoveredContext } from "@/components/kit/CoveredContext";
import { useIsInFront } from "@/components/kit/useIsInFront";

/**
 * Whether no other screen and no dialog covers the calling component. From the top, the layers are
 * the forced update, the dialogs of `useModal`, those of `useCustomVModal`, and the screens.
 */
export function useIsOnTop(): boolean {
  const isCovered = useContext(CoveredContext);
  return useIsInFront() && !isCovered;
}
