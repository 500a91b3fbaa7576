import { StyleSheet, View } from "react-native";
import { Skeleton } from "@/components/nvl/Skeleton";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const TILES = ["first", "second", "third", "fourth", "fifth"];

export function SkeletonPlaceholderIconGrid() {
  return (
    <View style={styles.grid}>
      {TILES.map((tile) => (
        <Skeleton
          key={tile}
          width={60}
          height={80}
          borderRadius={16}
          backgroundColor={colors.palette.grey300}
          style={styles.tile}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: {
    flexDirection: "row",
    paddingTop: spacing.small,
    paddingBottom: spacing.medium,
    borderRadius: 30,
    backgroundColor: colors.palette.grey100,
    overflow: "hidden",
  },
  tile: { marginHorizontal: spacing.medium },
});
