import { type DimensionValue, ScrollView, StyleSheet, View } from "react-native";
import { Skeleton } from "@/components/nvl/Skeleton";
import { spacing } from "@/theme/spacing";

const TITLE = spacing.mediumLarge;
const LINE = spacing.smallLarge;

export function PaymentSuccessSkeleton() {
  return (
    <ScrollView
      bounces={false}
      contentContainerStyle={styles.page}
      showsVerticalScrollIndicator={false}
    >
      <View style={styles.block}>
        <Skeleton height={TITLE} width="60%" />
        <Skeleton height={3 * spacing.extraLarge} borderRadius={spacing.extraSmall} />
      </View>
      <View style={styles.block}>
        <Skeleton height={TITLE} width="50%" />
        <Skeleton height={LINE} width="80%" />
        <Skeleton height={LINE} width="70%" />
        <Skeleton height={LINE} width="60%" />
      </View>
      <View style={styles.block}>
        <Skeleton height={TITLE} width="55%" />
        <Pair />
        <Pair />
        <Skeleton height={LINE} width="45%" />
        <Pair />
      </View>
      <View style={styles.block}>
        <Skeleton height={TITLE} width="50%" />
        <Pair />
        <Pair />
        <Pair />
        <Pair />
        <Pair left="30%" right="35%" height={TITLE} />
      </View>
      <Skeleton height={LINE} width="60%" style={styles.link} />
    </ScrollView>
  );
}

type PairProps = { left?: DimensionValue; right?: DimensionValue; height?: number };

function Pair({ left = "40%", right = "25%", height = LINE }: PairProps) {
  return (
    <View style={styles.pair}>
      <Skeleton height={height} width={left} />
      <Skeleton height={height} width={right} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: spacing.extraLarge, padding: spacing.medium, paddingBottom: 2 * spacing.extraLarge },
  block: { gap: spacing.small },
  pair: { flexDirection: "row", justifyContent: "space-between" },
  link: { alignSelf: "center" },
});
