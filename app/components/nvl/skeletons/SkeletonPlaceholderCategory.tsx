import { StyleSheet, View } from "react-native";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

/** Has the proportions of a `CategoryCard`. */
export function SkeletonPlaceholderCategory() {
  return (
    <View style={styles.banner}>
      <View style={[styles.bar, { width: "60%", height: 35 }]} />
      <View style={[styles.bar, { width: "70%", height: 20 }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    aspectRatio: 2.83,
    justifyContent: "center",
    padding: spacing.medium,
    borderRadius: spacing.extraSmall,
    backgroundColor: colors.palette.neutral200,
  },
  bar: {
    marginTop: spacing.tiny,
    borderRadius: spacing.extraSmall,
    backgroundColor: colors.palette.neutral300,
  },
});
