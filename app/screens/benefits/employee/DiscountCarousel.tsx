import { StyleSheet, useWindowDimensions, View } from "react-native";
import Animated, {
  interpolateColor,
  type SharedValue,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from "react-native-reanimated";
import { CARD_WIDTH, TokenCard } from "@/screens/benefits/employee/TokenCard";
import { shared } from "@/screens/benefits/sharedStyles";
import type { EmployeeToken } from "@/services/benefits/types";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const { blue100, grey600, neutral100 } = colors.palette;

const GAP = 8;
const SHRINKING = 0.25;

/** Both numbers count from the newest token. */
type Place = { index: number; currentSlide: SharedValue<number> };

/** `items` come oldest first. Without `items`, the carousel shows skeletons. */
export function DiscountCarousel({ items }: { items?: EmployeeToken[] }) {
  const { width } = useWindowDimensions();
  const currentSlide = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    currentSlide.set(contentOffset.x / CARD_WIDTH);
  });
  const slots: { key: string; token?: EmployeeToken }[] = items
    ? items.map((token) => ({ key: token.numeroToken, token })).reverse()
    : [{ key: "1" }, { key: "2" }];
  return (
    <View>
      <Animated.FlatList
        horizontal
        inverted
        data={slots}
        renderItem={({ item, index }) => <Slide {...{ index, currentSlide }} token={item.token} />}
        onScroll={onScroll}
        scrollEventThrottle={16}
        snapToInterval={CARD_WIDTH + GAP}
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={[styles.cards, { paddingHorizontal: (width - CARD_WIDTH) / 2 }]}
      />
      <DiscountPagination items={slots} currentSlide={currentSlide} />
    </View>
  );
}

function DiscountPagination(props: {
  items: { key: string }[];
  currentSlide: Place["currentSlide"];
}) {
  return (
    <View style={[shared.row, styles.dots]}>
      {props.items.map(({ key }, index) => (
        <Dot key={key} index={index} currentSlide={props.currentSlide} />
      ))}
    </View>
  );
}

function distanceOf(index: number, currentSlide: number) {
  "worklet";
  return Math.min(1, Math.abs(currentSlide - index));
}

function Slide({ index, currentSlide, token }: Place & { token?: EmployeeToken }) {
  const size = useAnimatedStyle(() => ({
    transform: [{ scale: 1 - SHRINKING * distanceOf(index, currentSlide.get()) }],
  }));
  return (
    <Animated.View style={size}>
      <TokenCard token={token} />
    </Animated.View>
  );
}

function Dot({ index, currentSlide }: Place) {
  const paint = useAnimatedStyle(() => {
    const distance = distanceOf(index, currentSlide.get());
    return {
      borderColor: interpolateColor(distance, [0, 1], [blue100, grey600]),
      backgroundColor: interpolateColor(distance, [0, 1], [blue100, neutral100]),
    };
  });
  return <Animated.View style={[styles.dot, paint]} />;
}

const styles = StyleSheet.create({
  cards: { gap: GAP, paddingTop: spacing.tiny, paddingBottom: spacing.medium },
  dots: { flexDirection: "row-reverse", justifyContent: "center" },
  dot: { width: 10, height: 10, borderWidth: 1, borderRadius: 5 },
});
