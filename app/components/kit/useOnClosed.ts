import { useEffect, useEffectEvent } from "react";

/** For a dialog's content: `onClosed` is called when the dialog is gone, whatever closed it. */
export function useOnClosed(onClosed: () => void) {
  const tell = useEffectEvent(onClosed);
  useEffect(() => () => tell(), []);
}
