import { useDeferredValue, useRef } from "react";
import { StyleSheet } from "react-native";
import { PRODUCT_STATUS } from "@/config/constants/shoppingLists";
import { LongList } from "@/platform/longList";
import { EmptyList } from "@/screens/lists/detail/EmptyList";
import { ItemRow, type PressKind } from "@/screens/lists/detail/ItemRow";
import type { ListItem } from "@/services/lists/types";
import { useAppSelector } from "@/store/hooks";
import { spacing } from "@/theme/spacing";

const DOUBLE_TAP_MS = 300;

const isCompleted = ({ state }: ListItem) => state === PRODUCT_STATUS.COMPLETED;

export function ItemList({ listId }: { listId: string }) {
  // A tick moves every row below it. Deferred, that work is spread over several frames.
  const items = useDeferredValue(useAppSelector((state) => state.shopList.shopListProducts));
  const isNewPress = useIsNewPress();
  return (
    <LongList
      data={[...items.filter((item) => !isCompleted(item)), ...items.filter(isCompleted)]}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <ItemRow listId={listId} item={item} isNewPress={isNewPress} />}
      usualRowHeight={48}
      automaticallyAdjustKeyboardInsets
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
      ListFooterComponent={items.length === 0 ? <EmptyList /> : undefined}
      testID="list-items"
    />
  );
}

/** A ticked or deleted row makes way at once: the second half of a double tap would hit the next. */
function useIsNewPress() {
  const last = useRef({ check: -Infinity, delete: -Infinity });
  return (kind: PressKind) => {
    const now = performance.now();
    if (now - last.current[kind] < DOUBLE_TAP_MS) return false;
    last.current[kind] = now;
    return true;
  };
}

const styles = StyleSheet.create({ content: { paddingBottom: spacing.medium } });
