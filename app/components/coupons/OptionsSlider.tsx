import type { ReactNode } from "react";
import { ScrollView, type ScrollViewProps, StyleSheet } from "react-native";
import { spacing } from "@/theme/spacing";

type Props<Item> = Omit<ScrollViewProps, "snapToInterval"> & {
  data: readonly Item[];
  renderItems: (item: Item, index: number) => ReactNode;
  ExtraComponent?: ReactNode;
  /** The distance between the stops of a swipe. Null lets the row scroll freely. */
  snapToInterval?: number | null;
};

export function OptionsSlider<Item>({
  data,
  renderItems,
  ExtraComponent,
  snapToInterval = 96,
  ...others
}: Props<Item>) {
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      snapToInterval={snapToInterval ?? undefined}
      contentContainerStyle={styles.content}
      {...others}
    >
      {data.map(renderItems)}
      {ExtraComponent}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ content: { paddingHorizontal: spacing.medium } });
