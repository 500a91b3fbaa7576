import { type ReactNode, useRef } from "react";
import { View } from "react-native";
import { useIsOnTop } from "@/components/kit/useIsOnTop";
import { TooltipLayer, type TooltipLayerProps } from "@/components/nvl/tooltip/TooltipLayer";

type Props = Omit<TooltipLayerProps, "anchor"> & { isVisible: boolean; children?: ReactNode };

/** Draws its children and, while visible, a bubble beside them over the dimmed screen. */
export function AnchoredTooltip({ isVisible, children, ...layer }: Props) {
  const anchor = useRef<View>(null);
  // The anchor can't be measured while another screen or a dialog covers it.
  const isOnTop = useIsOnTop();
  return (
    <View ref={anchor} collapsable={false}>
      {children}
      {isVisible && isOnTop && <TooltipLayer {...layer} anchor={anchor} />}
    </View>
  );
}
