import { FlatList, type FlatListProps, StyleSheet } from "react-native";
import { spacing } from "@/theme/spacing";

export function SideList<Item>({ contentContainerStyle, ...list }: FlatListProps<Item>) {
  return (
    <FlatList
      horizontal
      initialNumToRender={5}
      maxToRenderPerBatch={5}
      windowSize={7}
      showsHorizontalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={[styles.content, contentContainerStyle]}
      {...list}
    />
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 0 },
  content: { gap: spacing.extraSmall, paddingHorizontal: spacing.medium },
});
