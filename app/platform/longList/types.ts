import type { ReactElement, Ref } from "react";
import type { ScrollViewProps } from "react-native";

export type LongListRef = {
  getWindowSize(): { height: number };
  /** Of all rows together, drawn or not. */
  getChildContainerDimensions(): { height: number };
  scrollToOffset(to: { offset: number; animated: boolean }): void;
};

/** A vertical list that draws only the rows near the screen. A row may be handed another item. */
export type LongListProps<Item> = Pick<
  ScrollViewProps,
  | "automaticallyAdjustKeyboardInsets"
  | "contentContainerStyle"
  | "keyboardShouldPersistTaps"
  | "onScroll"
  | "onScrollBeginDrag"
  | "refreshControl"
  | "showsVerticalScrollIndicator"
  | "testID"
> & {
  ref?: Ref<LongListRef>;
  data: Item[];
  keyExtractor: (item: Item) => string;
  /** Only rows of the same type are handed each other's items. */
  getItemType?: (item: Item) => string;
  renderItem: (row: { item: Item }) => ReactElement;
  /** What a browser takes for the height of a row that it has never drawn. */
  usualRowHeight?: number;
  ListHeaderComponent?: ReactElement;
  ListFooterComponent?: ReactElement;
};
