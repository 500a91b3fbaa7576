import { StyleSheet, View } from "react-native";
import { Image } from "@/components/base/Image";
import { Text } from "@/components/base/Text";
import { savingsStyles } from "@/screens/coupons/savings/savingsStyles";
import type { TextKey } from "@/texts/translate";
import { spacing } from "@/theme/spacing";

export function CategoriesEmptyState({
  picture,
  size,
  tx,
}: {
  picture: number;
  size: number;
  tx: TextKey;
}) {
  return (
    <View style={styles.column}>
      <Image source={picture} contentFit="contain" style={{ width: size, height: size }} />
      <Text tx="savings.categoriesEmptyStateTitle" size="md" style={savingsStyles.marked} />
      <Text tx={tx} size="xs" style={savingsStyles.centred} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: "center", gap: spacing.tiny, paddingVertical: spacing.extraSmall },
});
