import { ScrollView, StyleSheet, View } from "react-native";
import { Skeleton } from "@/components/nvl/Skeleton";
import { colors } from "@/theme/colors";
import { width } from "@/theme/scale";
import { spacing } from "@/theme/spacing";

const { palette } = colors;

export function SkeletonPlaceholderCoupons() {
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false}>
      <Card />
      <Card last />
    </ScrollView>
  );
}

function Card({ last = false }) {
  return (
    <View style={[styles.card, last && styles.last]}>
      <View style={styles.picture}>
        <Skeleton height={92} borderRadius={16} backgroundColor={palette.grey200} />
      </View>
      <View style={styles.texts}>
        <Skeleton height={20} backgroundColor={palette.grey200} style={styles.text} />
        <Skeleton height={20} backgroundColor={palette.grey200} style={styles.text} />
        <Skeleton height={30} backgroundColor={palette.grey200} style={styles.button} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: width * 0.7,
    flexDirection: "row",
    alignItems: "center",
    marginTop: 24,
    marginLeft: 15,
    marginRight: 10,
    borderWidth: 1,
    borderRadius: 18,
    borderColor: palette.grey100,
    backgroundColor: palette.grey100,
  },
  last: { marginRight: 0 },
  picture: { width: "40%" },
  texts: {
    width: "60%",
    minHeight: 92,
    paddingTop: spacing.medium,
    paddingHorizontal: spacing.small,
    paddingBottom: spacing.small,
  },
  text: { borderRadius: 15, marginBottom: spacing.extraSmall },
  button: { borderRadius: 15, marginTop: spacing.extraLarge },
});
