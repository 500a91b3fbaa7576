import { useState } from "react";
import { OpenSheet } from "@/components/kit/OpenSheet";
import type { SheetProps } from "@/components/kit/SheetProps";

/**
 * The content is mounted only while the sheet shows. The sheet can't reach beyond its parent view:
 * put it into the screen's outermost view, not into a scroll view.
 */
export function BottomSheetModal({ visible, onClose, ...others }: SheetProps) {
  const [sheet, setSheet] = useState({ visible, isMounted: visible, opening: 0 });
  if (sheet.visible !== visible) {
    setSheet({
      visible,
      isMounted: visible || sheet.isMounted,
      opening: visible ? sheet.opening + 1 : sheet.opening,
    });
  }
  if (!sheet.isMounted) return null;
  return (
    <OpenSheet
      {...others}
      key={sheet.opening}
      visible={visible}
      onClose={onClose}
      onClosed={() => setSheet((latest) => ({ ...latest, isMounted: false }))}
    />
  );
}
