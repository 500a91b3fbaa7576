import { StyleSheet, View } from "react-native";
import { Text } from "@/components/base/Text";
import { OrderPicture } from "@/components/tracking/OrderPicture";
import { StatusBadge } from "@/components/tracking/StatusBadge";
import { StepRow } from "@/components/tracking/StepRow";
import { formatDeliveryTimeInHome } from "@/components/tracking/times";
import { type TrackedOrder, trackingOf } from "@/components/tracking/trackingOf";
import type { TrackingEntry } from "@/services/tracking/types";
import type { TextKey } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { blue300, grey200, grey800, homeTrackingBackground, neutral100 } = colors.palette;

type Props = {
  orderProps: TrackingEntry;
  /** False while the slide is out of sight. Its clock then needs no timer. */
  isSeen?: boolean;
};

/** An order's slide on the shop's home. The carousel around it handles presses. */
export function HomeVTracking({ orderProps, isSeen }: Props) {
  const tracking = trackingOf(orderProps);
  return (
    <View style={styles.card}>
      <View style={styles.band} />
      <View style={styles.top}>
        <View style={styles.status}>
          <StatusBadge status={tracking.normalizedStatus} />
          <StepRow tracking={tracking} />
        </View>
        <OrderPicture tracking={tracking} isSeen={isSeen} />
      </View>
      <Footer tracking={tracking} estimate={orderProps.order.shippingData.shippingEstimateDate} />
    </View>
  );
}

function titleOf({ normalizedStatus, isExternal, isPickup }: TrackedOrder): TextKey {
  if (normalizedStatus === "canceled") return "tracking.refund";
  if (isExternal) return "tracking.contact";
  return isPickup ? "tracking.withdrawalBranch" : "tracking.address";
}

function Footer({ tracking, estimate }: { tracking: TrackedOrder; estimate: string }) {
  const { normalizedStatus, isExternal, seller, place } = tracking;
  if (normalizedStatus === "error") {
    return <Text tx="tracking.stepper.error.message" numberOfLines={2} style={styles.line} />;
  }
  const title = titleOf(tracking);
  return (
    <View style={styles.footer}>
      <View style={styles.place}>
        <Text tx={title} style={styles.title} />
        <Text text={isExternal ? seller : place} numberOfLines={1} style={styles.line} />
      </View>
      {title === "tracking.address" && (
        <View style={styles.estimate}>
          <Text tx="tracking.estimateDelivery" style={styles.title} />
          <Text text={formatDeliveryTimeInHome(estimate)} numberOfLines={1} style={styles.line} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flex: 1,
    justifyContent: "space-between",
    paddingTop: spacing.extraSmall,
    paddingBottom: spacing.mediumSmall,
    paddingHorizontal: spacing.small,
    borderWidth: 1,
    borderColor: grey200,
    borderRadius: spacing.small,
    backgroundColor: neutral100,
    overflow: "hidden",
  },
  band: {
    position: "absolute",
    top: "-50%",
    bottom: "-50%",
    right: -spacing.extraLarge,
    width: spacing.colossal,
    backgroundColor: homeTrackingBackground,
    transform: [{ rotate: "14deg" }],
  },
  top: { flexDirection: "row", gap: spacing.small },
  status: { flex: 1, gap: spacing.medium, paddingTop: spacing.tiny },
  footer: { flexDirection: "row", gap: spacing.medium },
  place: { flex: 1 },
  estimate: { maxWidth: "50%", alignItems: "flex-end" },
  title: typography.styles.bodyXsBold("", blue300),
  line: typography.styles.bodyXs("", grey800),
});
