import BottomSheet, { useBottomSheet } from "@gorhom/bottom-sheet";
import { Pressable, StyleSheet, View } from "react-native";
import Animated, { interpolate, useAnimatedStyle } from "react-native-reanimated";
import { InfoMessageCard } from "@/components/kit/InfoMessageCard";
import { SheetBackground } from "@/components/kit/SheetBackground";
import { discountsOf, TotalRow } from "@/screens/branches/calculator/TotalRow";
import type { useSheetGeometry } from "@/screens/branches/calculator/useSheetGeometry";
import { useAppSelector } from "@/store/hooks";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { shadows } from "@/theme/shadows";
import { spacing } from "@/theme/spacing";

/** Shows the total, and pulled up how it comes about. */
export function PricedListBottomSheet({
  animatedIndex,
  snapPoints,
  setContentHeight,
}: ReturnType<typeof useSheetGeometry>) {
  const list = useAppSelector((state) => state.pricedList.pricedListGlobalInfo);
  const isValuing = useAppSelector(
    ({ pricedList }) => pricedList.loading || pricedList.loadingBarcodes.length > 0,
  );
  const details = useAnimatedStyle(() => ({
    opacity: interpolate(animatedIndex.get(), [0.5, 1], [0, 1], "clamp"),
  }));
  const discounts = discountsOf(list);
  return (
    <BottomSheet
      accessibilityLabel={null}
      accessibilityRole={null}
      accessible={false}
      animatedIndex={animatedIndex}
      backgroundComponent={SheetBackground}
      backgroundStyle={styles.background}
      enableDynamicSizing={false}
      handleComponent={PricedListSheetHandle}
      snapPoints={snapPoints}
    >
      <View
        // Hidden behind the camera, the sheet measures nothing.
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
        <Animated.View style={[styles.details, details]}>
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
    </BottomSheet>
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
  details: { marginTop: spacing.small },
});
