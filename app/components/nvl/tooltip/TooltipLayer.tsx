import { type ReactNode, type RefObject, useEffect, useState } from "react";
import {
  type LayoutRectangle,
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from "react-native";
import Svg, { Path } from "react-native-svg";
import { WindowLayer } from "@/components/kit/WindowLayer";
import { ARROW, placeBubble, type TooltipPlacement } from "@/components/nvl/tooltip/placeBubble";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { shadows } from "@/theme/shadows";
import { spacing } from "@/theme/spacing";

const { palette } = colors;

export type TooltipLayerProps = {
  anchor: RefObject<View | null>;
  content: ReactNode;
  /** Runs on a tap outside the bubble and on the back button. */
  onClose: () => void;
  placement?: TooltipPlacement;
  tooltipStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  arrowStyle?: { zIndex: number; color?: string };
  hideArrow?: boolean;
};

export function TooltipLayer({
  anchor,
  content,
  onClose,
  placement = "top",
  tooltipStyle,
  contentStyle,
  arrowStyle,
  hideArrow = false,
}: TooltipLayerProps) {
  const window = useWindowDimensions();
  const [target, setTarget] = useState<LayoutRectangle>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: a turned phone moves the anchor
  useEffect(() => {
    // Not measureInWindow: on Android that begins below the status bar, but the layer above it.
    anchor.current?.measure((_x, _y, width, height, x, y) => setTarget({ x, y, width, height }));
  }, [anchor, window.width, window.height]);

  if (!target) return null;
  const { side, arrowLeft, frame } = placeBubble(target, window, placement);
  const arrow = !hideArrow && (
    <Svg
      {...ARROW}
      style={[
        styles.arrow,
        { marginLeft: arrowLeft, zIndex: arrowStyle?.zIndex },
        side === "top" && styles.pointingDown,
      ]}
    >
      <Path d="M0 10 L10 0 L20 10" fill={palette.neutral100} stroke={arrowStyle?.color} />
    </Svg>
  );

  return (
    <WindowLayer
      transparent
      // An iPhone refuses the next step's bubble while this one still fades.
      animationType="none"
      aria-label={translate("components.dialog")}
      onLeave={onClose}
    >
      <Pressable
        aria-hidden
        focusable={false}
        onPress={onClose}
        style={[StyleSheet.absoluteFill, styles.dimmed]}
      />
      <View pointerEvents="box-none" style={[styles.frame, frame]}>
        {side === "bottom" && arrow}
        {/* The bubble stands at its measured place: a correction for the status bar would move it. */}
        <View style={[styles.bubble, contentStyle, tooltipStyle, styles.uncorrected]}>
          {content}
        </View>
        {side === "top" && arrow}
      </View>
    </WindowLayer>
  );
}

const styles = StyleSheet.create({
  dimmed: { backgroundColor: palette.blackLabelDarker },
  frame: { position: "absolute" },
  bubble: {
    padding: spacing.small,
    borderRadius: spacing.extraSmall,
    backgroundColor: palette.neutral100,
    ...shadows.softMini,
  },
  uncorrected: { marginTop: 0 },
  arrow: { marginVertical: -1 },
  pointingDown: { transform: [{ rotate: "180deg" }] },
});
