import { StyleSheet, View } from "react-native";
import { Skeleton } from "@/components/nvl/Skeleton";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const { grey100, grey200, grey300 } = colors.palette;

export function SkeletonPlaceholderFavorite() {
  return (
    <View style={styles.row}>
      <Skeleton width={40} height={40} backgroundColor={grey300} />
      <Skeleton width="50%" height={20} borderRadius={4} backgroundColor={grey300} />
      <Skeleton width={30} height={30} backgroundColor={grey300} style={styles.end} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    height: 70,
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.small,
    paddingHorizontal: spacing.small,
    borderWidth: 1,
    borderColor: grey200,
    borderRadius: 15,
    backgroundColor: grey100,
  },
  end: { marginLeft: "auto" },
});
