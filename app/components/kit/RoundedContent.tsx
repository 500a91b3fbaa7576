import { Children, type ReactNode } from "react";
import {
  type FlexAlignType,
  type RefreshControlProps,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import { bottomRoom } from "@/components/kit/bottomRoom";
import { type RoundedCard, RoundedCards } from "@/components/kit/RoundedCards";
import { useBottomBars } from "@/components/kit/useBottomBars";
import { reportsScrolling } from "@/components/kit/useIsInView";
import { device } from "@/platform/device";
import { RefreshControl } from "@/platform/refresh";
import { colors } from "@/theme/colors";

/** Radius of the sheet's corners, and how far the sheet overlaps the header above it. */
export const CORNER = 22;

export type RoundedContentProps = {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  styleChildren?: StyleProp<ViewStyle>;
  alignItems?: FlexAlignType;
  disableScroll?: boolean;
  refreshControlProps?: RefreshControlProps;
  /** Whether the screen's header has the switch between the stores and the online shop. */
  hasEcommerceSwitch?: boolean;
  roundedChildren?: readonly RoundedCard[];
  /** Radius of the `roundedChildren`, not of the sheet around them. */
  borderRadius?: number;
  /** Content of the band between header and sheet. Without content there is no band. */
  subHeaderChildren?: ReactNode;
  fixedTopContent?: ReactNode;
  stickyFirstChild?: boolean;
};

/** The white sheet that holds a screen's content, below the header. */
export function RoundedContent({
  children,
  style,
  styleChildren,
  alignItems,
  disableScroll = false,
  refreshControlProps,
  hasEcommerceSwitch = false,
  roundedChildren = [],
  borderRadius = CORNER,
  subHeaderChildren,
  fixedTopContent,
  stickyFirstChild = false,
}: RoundedContentProps) {
  const room = bottomRoom(useBottomBars().tabBar, device.androidApiLevel);
  const overlapsTheBandAbove = !hasEcommerceSwitch || Boolean(subHeaderChildren);
  const contentStyle = [styles.content, room.content, styleChildren];

  const parts = Children.toArray(children);
  const hasCards = roundedChildren.length > 0;
  const isFirstSticky = stickyFirstChild && !hasCards && parts.length > 1;

  const firstPart = isFirstSticky && (
    <View style={[styles.fixedTop, styles.pinned]}>{parts[0]}</View>
  );
  const content = hasCards ? (
    <RoundedCards cards={roundedChildren} borderRadius={borderRadius} />
  ) : (
    <View style={contentStyle}>{isFirstSticky ? parts.slice(1) : children}</View>
  );

  return (
    <View
      style={[
        styles.sheet,
        !hasEcommerceSwitch && styles.rounded,
        overlapsTheBandAbove && styles.pulledUp,
        room.sheet,
        style,
        alignItems && { alignItems },
      ]}
    >
      {fixedTopContent && <View style={styles.fixedTop}>{fixedTopContent}</View>}
      {disableScroll ? (
        <View style={[styles.fill, styles.container]}>
          {firstPart}
          {content}
        </View>
      ) : (
        <ScrollView
          {...reportsScrolling}
          automaticallyAdjustKeyboardInsets
          contentContainerStyle={styles.container}
          keyboardShouldPersistTaps="handled"
          refreshControl={refreshControlProps && <RefreshControl {...refreshControlProps} />}
          showsVerticalScrollIndicator={false}
          stickyHeaderIndices={isFirstSticky ? [0] : undefined}
        >
          {firstPart}
          {content}
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: {
    flex: 1,
    width: "100%",
    overflow: "hidden",
    backgroundColor: colors.palette.neutral100,
  },
  rounded: { borderTopLeftRadius: CORNER, borderTopRightRadius: CORNER },
  pulledUp: { top: -CORNER },
  fixedTop: { width: "100%", zIndex: 1 },
  pinned: { backgroundColor: colors.palette.neutral100 },
  fill: { flex: 1 },
  container: { flexGrow: 1, justifyContent: "center", backgroundColor: colors.palette.neutral100 },
  content: { flexGrow: 1, backgroundColor: colors.palette.neutral100 },
});
