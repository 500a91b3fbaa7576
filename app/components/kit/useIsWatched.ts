import { useSyncExternalStore } from "react";
import { useIsInFront } from "@/components/kit/useIsInFront";
import { appState } from "@/platform/appState";

/** Whether the calling component's screen is in front, and the app too. */
export function useIsWatched(): boolean {
  const isActive = useSyncExternalStore(appState.onChange, () => appState.current() === "active");
  return useIsInFront() && isActive;
}
