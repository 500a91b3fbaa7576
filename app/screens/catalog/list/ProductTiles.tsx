import { useEffect, useEffectEvent, useRef } from "react";
import { type NativeScrollEvent, StyleSheet, View } from "react-native";
import { CustomButton } from "@/components/kit/CustomButton";
import { Spinner } from "@/components/kit/Spinner";
import { LongList } from "@/platform/longList";
import type { LongListRef } from "@/platform/longList/types";
import { ProductCard, type TileActions } from "@/screens/catalog/list/ProductCard";
import type { PLPSearch } from "@/screens/catalog/list/usePLPSearch";
import { type ProductRow, rowKey } from "@/store/catalog/productRows";
import { translate } from "@/texts/translate";
import { spacing } from "@/theme/spacing";

/** Loads more once this share of the list was seen, or at most this share of a screen is left. */
const NEAR_END = 0.7;
const COLLAPSING_STEP = 10;

type Props = TileActions & {
  rows: ProductRow[];
  pages: PLPSearch["pages"];
  paddingTop: number;
  paddingBottom: number;
  onCollapse: (isCollapsed: boolean) => void;
};

export function ProductTiles({ rows, pages, paddingTop, paddingBottom, ...actions }: Props) {
  const { onCollapse, onPress, onFavoriteSuccess, onFavoriteError } = actions;
  const { step, isSearching, loadNextPage } = pages;
  const list = useRef<LongListRef>(null);
  const lastOffset = useRef(0);

  function loadNearEnd() {
    const visible = list.current?.getWindowSize().height;
    const content = list.current?.getChildContainerDimensions().height;
    if (!visible || !content) return;
    const seen = lastOffset.current + visible - paddingTop;
    if (seen >= content * NEAR_END || content - seen <= visible * NEAR_END) loadNextPage();
  }

  function onScroll({ contentOffset: { y } }: NativeScrollEvent) {
    if (y <= 0) onCollapse(false);
    else if (y > lastOffset.current + COLLAPSING_STEP) onCollapse(true);
    lastOffset.current = y;
    if (step === "ready") loadNearEnd();
  }

  // After a failure, the next page loads only when the shopper asks: by the button, or by a
  // gesture, even on a list that is too short to scroll.
  const resume = () => step === "stalled" && loadNearEnd();
  const gestures = { onTouchMove: resume, onWheel: resume };

  // If the rows don't fill the screen, the next page loads without a scroll.
  const onReady = useEffectEvent(loadNearEnd);
  useEffect(() => {
    if (step === "ready") onReady();
  }, [step]);

  useEffect(() => {
    if (isSearching) list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [isSearching]);

  return (
    <View {...gestures} style={styles.fill}>
      <LongList
        ref={list}
        testID="product-list"
        data={rows}
        keyExtractor={rowKey}
        renderItem={({ item }) => (
          <ProductCard
            row={item}
            onPress={onPress}
            onFavoriteSuccess={onFavoriteSuccess}
            onFavoriteError={onFavoriteError}
          />
        )}
        onScroll={({ nativeEvent }) => onScroll(nativeEvent)}
        onScrollBeginDrag={resume}
        contentContainerStyle={{ paddingTop, paddingBottom }}
        ListFooterComponent={<Footer {...pages} />}
      />
    </View>
  );
}

function Footer({ step, hasMore, loadNextPage }: PLPSearch["pages"]) {
  if (!hasMore && step !== "next") return null;
  return (
    <View style={styles.footer}>
      {step === "stalled" ? (
        <CustomButton type="outlined" title={translate("plp.error.btn")} onPress={loadNextPage} />
      ) : (
        (step === "next" || step === "back") && (
          <Spinner inline size="small" label={translate("plp.loadingMore")} />
        )
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  footer: { height: spacing.massive, alignItems: "center", justifyContent: "center" },
});
