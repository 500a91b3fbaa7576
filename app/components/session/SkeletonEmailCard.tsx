import { StyleSheet, View, type ViewStyle } from "react-native";
import { Spinner } from "@/components/kit/Spinner";
import { Skeleton } from "@/components/nvl/Skeleton";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

export const emailCardFrame: ViewStyle = {
  flexDirection: "row",
  alignItems: "center",
  gap: spacing.small,
  minHeight: 74,
  padding: spacing.small,
  borderWidth: 1,
  borderColor: colors.palette.grey200,
  borderRadius: spacing.extraSmall,
};

export function SkeletonEmailCard() {
  return (
    <View style={emailCardFrame}>
      <View style={styles.bars}>
        <Skeleton height={15} borderRadius={8} width="60%" />
        <Skeleton height={15} borderRadius={8} />
      </View>
      <Spinner inline />
    </View>
  );
}

const styles = StyleSheet.create({
  bars: { flex: 1, gap: spacing.extraSmall },
});
