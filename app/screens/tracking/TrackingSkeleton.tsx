import { StyleSheet, View } from "react-native";
import { Skeleton } from "@/components/nvl/Skeleton";
import { translate } from "@/texts/translate";
import { spacing } from "@/theme/spacing";

const LINE = spacing.medium;
const STEP = spacing.semiHuge;

/** Placeholders for the upper part of the screen only: the rest lies below the visible part. */
export function TrackingSkeleton() {
  return (
    <View accessible role="status" aria-label={translate("tracking.loading")} style={styles.page}>
      <Skeleton width="70%" height={LINE} style={styles.date} />
      <View style={styles.lines}>
        <Skeleton width="45%" height={spacing.large} />
        <Skeleton width="60%" height={LINE} />
      </View>
      <View style={styles.steps}>
        <Skeleton height={spacing.extraSmall} style={styles.track} />
        <Skeleton width={STEP} height={STEP} />
        <Skeleton width={STEP} height={STEP} />
        <Skeleton width={STEP} height={STEP} />
      </View>
      <View style={styles.lines}>
        <Skeleton width="45%" height={spacing.large} />
        <Skeleton height={LINE} />
        <Skeleton width="30%" height={LINE} />
      </View>
      <Skeleton height={spacing.enormousXl} borderRadius={spacing.small} />
      <View style={styles.lines}>
        <Skeleton width="50%" height={spacing.large} />
        <Skeleton height={LINE} />
        <Skeleton width="70%" height={LINE} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: spacing.medium, gap: spacing.large, overflow: "hidden" },
  date: { alignSelf: "center" },
  lines: { gap: spacing.extraSmall },
  steps: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  track: { position: "absolute" },
});
