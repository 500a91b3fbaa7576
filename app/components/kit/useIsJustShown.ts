import { useHasWaited } from "@/utils/useHasWaited";

const DOUBLE_TAP_MS = 500;

/** True until the caller has been in sight for longer than a double tap takes. */
export function useIsJustShown(isInSight = true): boolean {
  return !useHasWaited(DOUBLE_TAP_MS, isInSight);
}
