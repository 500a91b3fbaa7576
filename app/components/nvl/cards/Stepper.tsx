import { useEffect, useEffectEvent, useRef, useState } from "react";
import { ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";
import { StepperDots } from "@/components/nvl/cards/stepper/StepperDots";
import { type StepperPage, StepperPageView } from "@/components/nvl/cards/stepper/StepperPageView";
import { stepperPresets } from "@/components/nvl/cards/stepper/stepperPresets";
import { NVLButton } from "@/components/nvl/NVLButton";
import { spacing } from "@/theme/spacing";

/**
 * React Native for Web doesn't report the end of a swipe. A swipe counts as ended after this many
 * ms without scrolling.
 */
const REST = 100;

type Props = {
  preset?: keyof typeof stepperPresets;
  screens?: StepperPage[];
  onPressEndButton?: () => void;
};

export function Stepper({ preset = "scanner", screens, onPressEndButton }: Props) {
  const pages = screens ?? stepperPresets[preset];
  const { width } = useWindowDimensions();
  const [current, setCurrent] = useState(0);
  const list = useRef<ScrollView>(null);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** The page to which the button is scrolling. `followSwipe` ignores that scrolling. */
  const goal = useRef<number>(undefined);

  /** Keeps the current page in place when the window's width changes. */
  const stayOnPage = useEffectEvent((pageWidth: number) =>
    list.current?.scrollTo({ x: current * pageWidth, animated: false }),
  );
  useEffect(() => stayOnPage(width), [width]);
  useEffect(() => () => clearTimeout(rest.current), []);

  function followSwipe(offset: number) {
    clearTimeout(rest.current);
    if (goal.current === undefined) {
      rest.current = setTimeout(() => setCurrent(Math.round(offset / width)), REST);
    } else if (Math.abs(offset - goal.current * width) < 1) {
      goal.current = undefined;
    }
  }

  function next() {
    if (current >= pages.length - 1) return onPressEndButton?.();
    clearTimeout(rest.current);
    goal.current = current + 1;
    list.current?.scrollTo({ x: (current + 1) * width, animated: true });
    setCurrent(current + 1);
  }

  return (
    <View style={styles.stepper}>
      <ScrollView
        ref={list}
        testID="stepper-pages"
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => followSwipe(nativeEvent.contentOffset.x)}
        onTouchStart={() => {
          goal.current = undefined;
        }}
        style={styles.list}
        contentContainerStyle={styles.pages}
      >
        {pages.map((page, index) => (
          <StepperPageView key={page.id} page={page} width={width} isCurrent={index === current} />
        ))}
      </ScrollView>
      <NVLButton tx="stepper.after" onPress={next} style={styles.button} />
      <StepperDots count={pages.length} current={current} />
    </View>
  );
}

const styles = StyleSheet.create({
  stepper: { flex: 1, gap: spacing.small, paddingBottom: spacing.small },
  list: { height: "87%", flexGrow: 0 },
  pages: { height: "100%" },
  button: { width: "80%" },
});
