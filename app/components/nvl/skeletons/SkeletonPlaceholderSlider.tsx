import { StyleSheet, View } from "react-native";
import { Skeleton } from "@/components/nvl/Skeleton";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

/** Stands in for the banner slider of the store home. */
export function SkeletonPlaceholderSlider() {
  return (
    <View style={styles.slider}>
      <Skeleton height={100} borderRadius={30} backgroundColor={colors.palette.grey200} />
    </View>
  );
}

const styles = StyleSheet.create({
  slider: {
    width: "90%",
    alignSelf: "center",
    marginVertical: spacing.large,
    paddingBottom: spacing.large,
    borderRadius: 30,
    backgroundColor: colors.palette.grey100,
  },
});
