import { useRef } from "react";
import { FlatList, StyleSheet, useWindowDimensions, View } from "react-native";
import Animated, { type CSSTransitionProperties } from "react-native-reanimated";
import { SpokenText } from "@/components/base/SpokenText";
import { Chip } from "@/components/catalog/Chip";
import { navigate } from "@/routes/ref";
import { FilterSortButton } from "@/screens/catalog/list/FilterSortButton";
import { type FacetChip, facetChips } from "@/screens/catalog/list/facetChips";
import { toggleFacet } from "@/store/catalog/catalog";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

export const ROW_HEIGHT = spacing.hugeXxl;

const fold: CSSTransitionProperties = {
  transitionProperty: ["opacity", "transform"],
  transitionDuration: 300,
};
const BUTTON_ROOM = 180;

type Props = { hasRows: boolean; hasChips: boolean; isCollapsed: boolean };

/** These rows lie over the top of the list, so that collapsing them moves no tile. */
export function ListTools({ hasRows, hasChips, isCollapsed }: Props) {
  const totalResults = useAppSelector(({ catalog }) => catalog.totalResults);
  const shift = Math.max(useWindowDimensions().width / 2, BUTTON_ROOM);
  const transform = [
    { translateX: isCollapsed ? shift : 0 },
    { translateY: isCollapsed ? -ROW_HEIGHT : 0 },
  ];
  return (
    <View style={styles.block}>
      <View style={styles.tools}>
        <FilterSortButton onPress={() => navigate("Commerce", { screen: "Filter" })} />
        {hasRows && totalResults !== null && (
          <Animated.View style={[fold, { opacity: isCollapsed ? 0 : 1 }]}>
            <SpokenText
              role="heading"
              tx="plp.resultsAmount"
              txOptions={{ totalResults }}
              style={styles.count}
            />
          </Animated.View>
        )}
      </View>
      <Animated.View style={[fold, { transform }]}>
        {hasChips && <ChipRow offScreen={isCollapsed ? shift : 0} />}
      </Animated.View>
      {isCollapsed && <View style={styles.rule} />}
    </View>
  );
}

function ChipRow({ offScreen }: { offScreen: number }) {
  const dispatch = useAppDispatch();
  const groups = useAppSelector(({ catalog }) => catalog.dynamicFacets);
  const applied = useAppSelector(({ catalog }) => catalog.appliedFacets);
  const row = useRef<FlatList<FacetChip>>(null);

  function toggle({ facet, isSelected }: FacetChip) {
    dispatch(toggleFacet(facet));
    // A chosen chip moves to the front, so the row scrolls there.
    if (!isSelected) row.current?.scrollToOffset({ offset: 0 });
  }

  return (
    <FlatList
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      windowSize={5}
      data={facetChips(groups, applied)}
      keyExtractor={({ facet }) => `${facet.key}:${facet.value}`}
      renderItem={({ item }) => (
        <Chip
          label={item.label}
          selected={item.isSelected}
          icon={item.isOwnBrand ? "ownBrand" : undefined}
          onPress={() => toggle(item)}
        />
      )}
      style={[styles.chips, { marginRight: offScreen }]}
      contentContainerStyle={[styles.chipsContent, offScreen > 0 && styles.beside]}
    />
  );
}

const styles = StyleSheet.create({
  block: {
    position: "absolute",
    left: 0,
    right: 0,
    zIndex: 1,
    overflow: "hidden",
    pointerEvents: "box-none",
  },
  tools: {
    height: ROW_HEIGHT,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: spacing.medium,
    backgroundColor: colors.background,
  },
  rule: {
    position: "absolute",
    top: ROW_HEIGHT - 1,
    width: "100%",
    height: 1,
    backgroundColor: colors.palette.grey200,
  },
  count: typography.styles.bodyS("", colors.palette.grey800),
  chips: { height: ROW_HEIGHT, backgroundColor: colors.background },
  chipsContent: {
    paddingVertical: spacing.tiny,
    paddingLeft: spacing.medium,
    paddingRight: spacing.extraSmall,
  },
  beside: { paddingLeft: 0 },
});
