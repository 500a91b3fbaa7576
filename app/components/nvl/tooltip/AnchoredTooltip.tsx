import { type ReactNode, useContext, useRef } from "react";
import { View } from "react-native";
import { CoveredContext } from "@/components/kit/CoveredContext";
import { TooltipLayer, type TooltipLayerProps } from "@/components/nvl/tooltip/TooltipLayer";

type Props = Omit<TooltipLayerProps, "anchor"> & { isVisible: boolean; children?: ReactNode };

/**
 * Draws its children and, while visible, a bubble beside them over the dimmed screen. The bubble
 * lies above everything, so it waits while a dialog is open.
 */
export function AnchoredTooltip({ isVisible, children, ...layer }: Props) {
  const anchor = useRef<View>(null);
  const isCovered = useContext(CoveredContext);
  return (
    <View ref={anchor} collapsable={false}>
      {children}
      {isVisible && !isCovered && <TooltipLayer {...layer} anchor={anchor} />}
    </View>
  );
}
