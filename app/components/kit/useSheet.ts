import type BottomSheet from "@gorhom/bottom-sheet";
import { useEffect, useEffectEvent, useRef } from "react";
import { Easing } from "react-native-reanimated";
import type { SheetProps } from "@/components/kit/SheetProps";

const LEAVING = { duration: 200, easing: Easing.in(Easing.quad) };

type Options = Pick<SheetProps, "visible" | "onClose"> & {
  dismissible: boolean;
  /** Whether the sheet has a size. In browsers, a sheet on a covered screen has none. */
  hasRoom: boolean;
  onClosed: () => void;
};

export function useSheet({ visible, dismissible, hasRoom, onClose, onClosed }: Options) {
  const sheet = useRef<BottomSheet>(null);

  const isGone = useRef(false);

  /**
   * Called when the sheet has closed. Does nothing after the unmount: a newer sheet may be open
   * then.
   */
  function onShut() {
    if (isGone.current) return;
    onClosed();
    onClose?.();
  }
  const shutNow = useEffectEvent(onShut);

  useEffect(() => {
    if (visible) return;
    if (!hasRoom) return shutNow();
    sheet.current?.close(LEAVING);
    // A sheet that has only just begun to open ignores `close`, and would stay open.
    const timer = setTimeout(() => shutNow(), 2 * LEAVING.duration);
    return () => clearTimeout(timer);
  }, [visible, hasRoom]);

  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
    };
  }, []);

  return {
    sheet,
    dismiss() {
      if (!dismissible) return false;
      sheet.current?.close(LEAVING);
      onClose?.();
      return true;
    },
    onShut,
  };
}
