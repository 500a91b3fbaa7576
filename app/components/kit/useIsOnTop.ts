import { useContext } from "react";
import { CoveredContext } from "@/components/kit/CoveredContext";
import { useIsInFront } from "@/components/kit/useIsInFront";

/** Whether no other screen and no dialog covers the calling component. */
export function useIsOnTop(): boolean {
  const isCovered = useContext(CoveredContext);
  return useIsInFront() && !isCovered;
}
