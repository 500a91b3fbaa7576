import type BottomSheet from "@gorhom/bottom-sheet";
import { useEffect, useEffectEvent, useRef } from "react";
import { Easing } from "react-native-reanimated";
import type { SheetProps } from "@/components/kit/SheetProps";

const LEAVING = { duration: 200, easing: Easing.in(Easing.quad) };

type Options = Pick<SheetProps, "visible" | "onClose"> & {
  dismissible: boolean;
  /** False also while another screen hides that of the sheet, in browsers. */
  hasRoom: boolean;
  onClosed: () => void;
};

/** Opens and closes a sheet as its host and its user want. */
export function useSheet({ visible, dismissible, hasRoom, onClose, onClosed }: Options) {
  const sheet = useRef<BottomSheet>(null);

  const isGone = useRef(false);

  /** However it came to be closed. A next opening may have taken its place meanwhile. */
  function onShut() {
    if (isGone.current) return;
    onClosed();
    onClose?.();
  }
  const shutUnseen = useEffectEvent(onShut);

  useEffect(() => {
    if (visible) return;
    if (hasRoom) sheet.current?.close(LEAVING);
    else shutUnseen();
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
      if (!dismissible) return;
      sheet.current?.close(LEAVING);
      onClose?.();
    },
    onChange(index: number) {
      // The host changed its mind before the sheet had risen.
      if (index >= 0 && !visible) sheet.current?.close(LEAVING);
    },
    onShut,
  };
}
