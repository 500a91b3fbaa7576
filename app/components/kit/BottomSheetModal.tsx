import { useState } from "react";
import { OpenSheet } from "@/components/kit/OpenSheet";
import type { SheetProps } from "@/components/kit/SheetProps";

/**
 * A sheet that rises from the bottom, as high as its content. It covers the view it stands in, so
 * it belongs at the end of a screen, outside of what scrolls. Its content is mounted while it shows.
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
