import BottomSheet, { type BottomSheetBackdropProps, useBottomSheet } from "@gorhom/bottom-sheet";
import { LinearGradient } from "expo-linear-gradient";
import { Pressable, StyleSheet, View } from "react-native";
import Animated, { interpolate, useAnimatedStyle } from "react-native-reanimated";
import { InfoMessageCard } from "@/components/kit/InfoMessageCard";
import { SheetBackground } from "@/components/kit/SheetBackground";
import { Skeleton } from "@/components/nvl/Skeleton";
import { discountsOf, TotalRow } from "@/screens/branches/calculator/TotalRow";
import type { usePricedListBottomSheet } from "@/screens/branches/calculator/usePricedListBottomSheet";
import { pageStyles } from "@/screens/branches/pageStyles";
import { useAppSelector } from "@/store/hooks";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { shadows } from "@/theme/shadows";
import { spacing } from "@/theme/spacing";

const SHADE = [colors.transparent, colors.palette.blackLabel] as const;
const SHADE_HEIGHT = 32;
const SHADE_UNDER_SHEET = 10;

type Sheet = ReturnType<typeof usePricedListBottomSheet>;

export function PricedListBottomSheet(sheet: Sheet) {
  const isLoading = useAppSelector((state) => state.pricedList.loading);
  return (
    <BottomSheet
      accessibilityLabel={null}
      accessibilityRole={null}
      accessible={false}
      animatedIndex={sheet.animatedIndex}
      backdropComponent={PricedListGradientBackdrop}
      backgroundComponent={SheetBackground}
      backgroundStyle={styles.background}
      enableContentPanningGesture={!isLoading}
      enableDynamicSizing={false}
      enableHandlePanningGesture={!isLoading}
      handleComponent={PricedListSheetHandle}
      snapPoints={sheet.snapPoints}
    >
      {isLoading ? <SkeletonBottomSheet /> : <PricedListBottomSheetContent {...sheet} />}
    </BottomSheet>
  );
}

function PricedListBottomSheetContent({ animatedIndex, setContentHeight }: Sheet) {
  const list = useAppSelector((state) => state.pricedList.pricedListGlobalInfo);
  const isValuing = useAppSelector((state) => state.pricedList.loadingBarcodes.length > 0);
  const contentAnimatedStyle = useAnimatedStyle(() => ({
    opacity: interpolate(animatedIndex.get(), [0.5, 1], [0, 1], "clamp"),
  }));
  const discounts = discountsOf(list);
  return (
    <View
      // While another screen covers the calculator, the sheet may report a height of 0.
      onLayout={({ nativeEvent: { layout } }) =>
        layout.height > 0 && setContentHeight(layout.height)
      }
      style={styles.content}
    >
      <TotalRow
        tx="pricedList.bottomSheet.total"
        look="total"
        value={list?.totalAmount ?? 0}
        isValuing={isValuing}
      />
      <Animated.View style={[styles.details, contentAnimatedStyle]}>
        <TotalRow
          tx="pricedList.bottomSheet.buyAmount"
          look="plain"
          value={list?.totalExtendedAmount ?? 0}
          isValuing={isValuing}
        />
        {discounts > 0 && (
          <TotalRow
            tx="pricedList.bottomSheet.discounts"
            look="discount"
            value={discounts}
            isValuing={isValuing}
          />
        )}
        <InfoMessageCard
          descriptionTx="pricedList.bottomSheet.infoMessage"
          wrapperContentStyle={styles.details}
        />
      </Animated.View>
    </View>
  );
}

function SkeletonBottomSheet() {
  return (
    <View style={[styles.content, styles.skeleton]}>
      <Skeleton height={20} width="25%" />
      <Skeleton height={20} width="50%" />
    </View>
  );
}

function PricedListGradientBackdrop({ animatedPosition }: BottomSheetBackdropProps) {
  const atSheet = useAnimatedStyle(() => ({
    transform: [{ translateY: animatedPosition.get() - SHADE_HEIGHT + SHADE_UNDER_SHEET }],
  }));
  return (
    <Animated.View style={[styles.shade, atSheet]}>
      <LinearGradient colors={SHADE} style={pageStyles.fill} />
    </Animated.View>
  );
}

function PricedListSheetHandle() {
  const { animatedIndex, snapToIndex } = useBottomSheet();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={translate("pricedList.bottomSheet.details")}
      hitSlop={{ bottom: spacing.medium }}
      onPress={() => snapToIndex(animatedIndex.get() > 0.5 ? 0 : 1)}
      style={styles.handle}
    >
      <View style={styles.grip} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  background: {
    ...shadows.bottomSheet,
    borderTopLeftRadius: spacing.medium,
    borderTopRightRadius: spacing.medium,
    backgroundColor: colors.background,
  },
  handle: { alignItems: "center", paddingVertical: spacing.small },
  grip: { width: 48, height: 4, borderRadius: 2, backgroundColor: colors.palette.grey400 },
  content: { paddingHorizontal: spacing.medium },
  skeleton: { minHeight: 30, flexDirection: "row", justifyContent: "space-between" },
  shade: {
    position: "absolute",
    left: 0,
    right: 0,
    height: SHADE_HEIGHT,
    opacity: 0.2,
    pointerEvents: "none",
  },
  details: { marginTop: spacing.small },
});
