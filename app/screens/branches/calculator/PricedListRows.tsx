import { useEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
  useAnimatedRef,
  useAnimatedStyle,
  useScrollOffset,
  useSharedValue,
} from "react-native-reanimated";
import { PricedItem } from "@/screens/branches/calculator/PricedItem";
import { PricedListCustomScrollbar } from "@/screens/branches/calculator/PricedListCustomScrollbar";
import {
  type SheetScrollInset,
  usePricedListSheetBottomInset,
} from "@/screens/branches/calculator/usePricedListBottomSheet";
import { setHighlightedBarcode } from "@/store/branches/pricedList";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { spacing } from "@/theme/spacing";

const HIGHLIGHT_MS = 1000;
const RETRY_MS = 150;

/** Leaves room below the last row, so that this row can be scrolled above the totals sheet. */
export function PricedListRows({ sheetScrollInset }: { sheetScrollInset: SheetScrollInset }) {
  const dispatch = useAppDispatch();
  const bottomInset = usePricedListSheetBottomInset(sheetScrollInset);
  const rows = useAppSelector((state) => state.pricedList.pricedList);
  const highlighted = useAppSelector((state) => state.pricedList.highlightedBarcode);
  const scroller = useAnimatedRef<Animated.ScrollView>();
  const list = useRef<View>(null);
  const highlightedRow = useRef<View>(null);
  const scrollY = useScrollOffset(scroller);
  const contentHeight = useSharedValue(0);
  const layoutHeight = useSharedValue(0);
  const footer = useAnimatedStyle(() => ({ height: spacing.mediumLarge + bottomInset.get() }));

  // biome-ignore lint/correctness/useExhaustiveDependencies: other rows move the highlighted one
  useEffect(() => {
    if (!highlighted) return;
    let retry: ReturnType<typeof setTimeout>;
    function showRow() {
      const height = layoutHeight.get();
      if (!list.current || !highlightedRow.current || height === 0) return false;
      highlightedRow.current.measureLayout(list.current, (_left, top) =>
        scroller.current?.scrollTo({ y: top - 0.2 * height, animated: true }),
      );
      return true;
    }
    const frame = requestAnimationFrame(() => {
      if (!showRow()) retry = setTimeout(showRow, RETRY_MS);
    });
    const timer = setTimeout(() => dispatch(setHighlightedBarcode(null)), HIGHLIGHT_MS);
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(retry);
      clearTimeout(timer);
    };
  }, [dispatch, highlighted, rows, scroller, layoutHeight]);

  return (
    <View style={styles.room}>
      <Animated.ScrollView
        ref={scroller}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        onLayout={({ nativeEvent }) => layoutHeight.set(nativeEvent.layout.height)}
        onContentSizeChange={(_width, height) => contentHeight.set(height)}
      >
        <View ref={list} role="list" collapsable={false}>
          {rows.map((item) => (
            <View
              key={item.itemId}
              ref={item.barcode === highlighted ? highlightedRow : undefined}
              role="listitem"
              collapsable={false}
            >
              <PricedItem item={item} isHighlighted={item.barcode === highlighted} />
            </View>
          ))}
        </View>
        <Animated.View style={footer} />
      </Animated.ScrollView>
      <PricedListCustomScrollbar {...{ scrollY, contentHeight, layoutHeight, bottomInset }} />
    </View>
  );
}

const styles = StyleSheet.create({ room: { flex: 1 } });
