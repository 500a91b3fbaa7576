import { StyleSheet, View } from "react-native";
import { Skeleton } from "@/components/nvl/Skeleton";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

export function SkeletonPlaceholderSlider({ height = 110 }) {
  return (
    <View style={styles.slider}>
      <Skeleton
        height={height}
        borderRadius={spacing.large}
        backgroundColor={colors.palette.grey200}
      />
    </View>
  );
}

const styles = StyleSheet.create({ slider: { paddingHorizontal: spacing.medium } });
