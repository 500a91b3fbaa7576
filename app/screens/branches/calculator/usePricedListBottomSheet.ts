import { useState } from "react";
import { interpolate, useDerivedValue, useSharedValue } from "react-native-reanimated";
import { useBottomBars } from "@/components/kit/useBottomBars";
import { phoneOS } from "@/platform/device";

/** The heights of the handle above the sheet's content and of the room below the content. */
const AROUND_CONTENT = 28 + 40;

export function usePricedListBottomSheet() {
  const { phoneBar } = useBottomBars();
  const [contentHeight, setContentHeight] = useState(200);
  const animatedIndex = useSharedValue(0);
  const snapCollapsed = phoneOS === "ios" ? 150 : 90 + phoneBar;
  const snapExpanded = contentHeight + AROUND_CONTENT + (phoneOS === "ios" ? 0 : phoneBar);
  return {
    animatedIndex,
    snapPoints: [snapCollapsed, snapExpanded],
    sheetScrollInset: { animatedIndex, snapCollapsed, snapExpanded },
    setContentHeight,
  };
}

export type SheetScrollInset = ReturnType<typeof usePricedListBottomSheet>["sheetScrollInset"];

/** How many points of the list the sheet covers. */
export function usePricedListSheetBottomInset(sheet: SheetScrollInset) {
  const { phoneBar } = useBottomBars();
  const { animatedIndex, snapCollapsed, snapExpanded } = sheet;
  return useDerivedValue(
    () =>
      interpolate(animatedIndex.get(), [0, 1], [snapCollapsed, snapExpanded], "clamp") - phoneBar,
  );
}
