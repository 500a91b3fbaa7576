import { StyleSheet, View } from "react-native";
import { Skeleton } from "@/components/nvl/Skeleton";
import { colors } from "@/theme/colors";
import { width } from "@/theme/scale";

/** Stands in for the card of the favourite of the month. */
export function SkeletonPlaceholderMonthFav() {
  return (
    <View style={styles.card}>
      <Skeleton height={100} borderRadius={30} backgroundColor={colors.palette.grey200} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: width * 0.9,
    alignSelf: "center",
    marginTop: 30,
    marginBottom: 10,
    borderRadius: 30,
    backgroundColor: colors.palette.grey100,
  },
});
