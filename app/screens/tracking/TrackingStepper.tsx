import { StyleSheet, View } from "react-native";
import { Image } from "@/components/base/Image";
import { Text } from "@/components/base/Text";
import { splitLinks } from "@/components/nvl/markup/links";
import { StatusBadge } from "@/components/tracking/StatusBadge";
import { StepRow } from "@/components/tracking/StepRow";
import { formatTimestamp } from "@/components/tracking/times";
import type { TrackedOrder } from "@/components/tracking/trackingOf";
import { textStyles } from "@/screens/tracking/textStyles";
import type { TrackingEntry } from "@/services/tracking/types";
import { spacing } from "@/theme/spacing";
import { openOutside } from "@/utils/openLink";

type Props = { entry: TrackingEntry; tracking: TrackedOrder };

export function TrackingStepper({ entry: { order, trackingStatusMessage }, tracking }: Props) {
  const isDelivered = tracking.normalizedStatus === "delivered";
  return (
    <View style={styles.stepper}>
      {!isDelivered && <StepRow tracking={tracking} />}
      <View style={styles.row}>
        {isDelivered && (
          <Image source={require("@/assets/images/perfect_hand.svg")} style={styles.hand} />
        )}
        <View style={styles.status}>
          <StatusBadge status={tracking.normalizedStatus} />
          {!!trackingStatusMessage && (
            <Text style={textStyles.body}>{renderTextWithLinks(trackingStatusMessage)}</Text>
          )}
          <Text
            text={formatTimestamp(order.lastChange || order.creationDate)}
            style={textStyles.note}
          />
        </View>
      </View>
    </View>
  );
}

function renderTextWithLinks(message: string) {
  return splitLinks(message).map(({ text, address }, index) =>
    address ? (
      <Text
        // biome-ignore lint/suspicious/noArrayIndexKey: the runs of a text have no other name
        key={index}
        accessibilityRole="link"
        text={text}
        style={textStyles.link}
        onPress={() => openOutside(address)}
      />
    ) : (
      text
    ),
  );
}

const styles = StyleSheet.create({
  stepper: { gap: spacing.medium },
  row: { flexDirection: "row", gap: spacing.small },
  hand: { width: spacing.huge, height: spacing.huge },
  status: { flex: 1, gap: spacing.extraSmall },
});
