import { type ReactNode, useRef } from "react";
import { View } from "react-native";
import { useIsOnTop } from "@/components/kit/useIsOnTop";
import { TooltipLayer, type TooltipLayerProps } from "@/components/nvl/tooltip/TooltipLayer";

type Props = Omit<TooltipLayerProps, "anchor"> & { isVisible: boolean; children?: ReactNode };

/** `isVisible` shows a bubble beside the children and dims the screen. */
export function AnchoredTooltip({ isVisible, children, ...layer }: Props) {
  const anchor = useRef<View>(null);
  // `TooltipLayer` measures the anchor, which in browsers has no size on a covered screen.
  const isOnTop = useIsOnTop();
  return (
    <View ref={anchor} collapsable={false}>
      {children}
      {isVisible && isOnTop && <TooltipLayer {...layer} anchor={anchor} />}
    </View>
  );
}
