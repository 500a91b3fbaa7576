import { type RefObject, useEffect, useEffectEvent, useState } from "react";
import type { View } from "react-native";
import { useIsOnTop } from "@/components/kit/useIsOnTop";
import { backButton } from "@/platform/backButton";
import { dialogFocus } from "@/platform/dialogFocus";

/**
 * Gives an open dialog the back button and the focus, and puts the focus back when it closes.
 * Its component exists only while there is a dialog. `content` is what the dialog shows, or
 * nothing once it is closing. Where `onLeave` gives false, the dialog stays and the back button
 * is its screen's.
 */
export function useDialog(view: RefObject<View | null>, content: unknown, onLeave: () => unknown) {
  const shown = useIsOnTop() && content;
  const [putFocusBack] = useState(dialogFocus.remember);
  const leave = useEffectEvent(onLeave);
  const isOpen = Boolean(shown);

  useEffect(() => {
    if (!isOpen || !view.current) return;
    const letGo = dialogFocus.hold(view.current, () => leave());
    return () => {
      letGo();
      putFocusBack();
    };
  }, [isOpen, putFocusBack, view]);

  useEffect(() => {
    if (!shown || !view.current) return;
    dialogFocus.mend(view.current);
    // Each dialog anew, so that it is asked before whatever came since the one it replaces.
    return backButton.addHandler(() => leave() !== false);
  }, [shown, view]);
}
