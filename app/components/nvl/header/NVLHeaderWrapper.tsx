import { useState } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import Animated, { type CSSAnimationProperties, cubicBezier } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { RoundedContent, type RoundedContentProps } from "@/components/kit/RoundedContent";
import { SubHeaderContainer } from "@/components/kit/SubHeaderContainer";
import { NVLHeader } from "@/components/nvl/header/NVLHeader";
import type { NVLHeaderProps } from "@/components/nvl/header/types";
import { phoneOS } from "@/platform/device";
import { useAppSelector } from "@/store/hooks";
import { colors } from "@/theme/colors";

const OVERLAP = 22;

const slideIn: CSSAnimationProperties = {
  animationName: {
    from: { transform: [{ translateY: -76 }] },
    to: { transform: [{ translateY: 0 }] },
  },
  animationDuration: 350,
  // Exactly the cubic ease-out.
  animationTimingFunction: cubicBezier(1 / 3, 1, 2 / 3, 1),
};

type Props = NVLHeaderProps & Omit<RoundedContentProps, "style">;

/** The standard screen: the header, a band under it if there is one, and the content's sheet. */
export function NVLHeaderWrapper(props: Props) {
  const { hasEcommerceSwitch, subHeaderChildren, borderRadius = OVERLAP, onHeaderLayout } = props;
  const insets = useSafeAreaInsets();
  const window = useWindowDimensions();
  const face = useAppSelector((state) => state.ecommerce.btnSelectionSwitch);
  const [headerHeight, setHeaderHeight] = useState(120);

  const isOnlineShop = hasEcommerceSwitch && face === "ecommerce";
  const sheetStyle = {
    flex: 1,
    minHeight:
      window.height -
      (headerHeight - insets.top - borderRadius) -
      (phoneOS === "ios" ? insets.top : 0),
    top: isOnlineShop ? 0 : -OVERLAP,
  };

  function handleHeaderLayout(height: number) {
    setHeaderHeight(height);
    onHeaderLayout?.(height);
  }

  return (
    <View style={[styles.screen, { paddingBottom: insets.bottom }]}>
      <NVLHeader {...props} onHeaderLayout={handleHeaderLayout} />
      {subHeaderChildren && (
        <Animated.View style={slideIn}>
          <SubHeaderContainer {...props} />
        </Animated.View>
      )}
      <RoundedContent {...props} borderRadius={borderRadius} style={sheetStyle} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.palette.neutral100 },
});
