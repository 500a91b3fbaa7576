import { useEffect, useEffectEvent } from "react";

/** For what a dialog shows: calls `onClosed` when it is gone, whoever or whatever closed it. */
export function useOnClosed(onClosed: () => void) {
  const tell = useEffectEvent(onClosed);
  useEffect(() => () => tell(), []);
}
