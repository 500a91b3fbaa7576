import { StyleSheet, View } from "react-native";
import { Image } from "@/components/base/Image";
import { DELAY_VARIANT, TIME_CONSTANTS, useDelay } from "@/components/tracking/delay";
import { TrackingClock } from "@/components/tracking/TrackingClock";
import { ORDER_STATUS_ICONS } from "@/components/tracking/tables";
import type { TrackedOrder } from "@/components/tracking/trackingOf";

const IMAGE_SOURCE_MAP = {
  shopbox: require("@/assets/images/shopbox.svg"),
  starts_blue_box: require("@/assets/images/starts_blue_box.svg"),
  blenderbox: require("@/assets/images/blenderbox.svg"),
  green_check: require("@/assets/icons/green_check.svg"),
  red_alert: require("@/assets/icons/red_alert.svg"),
  deliveryError: require("@/assets/images/DeliveryError.svg"),
};

const SIZE = 100;
const CLOCK = 120;

type Props = { tracking: TrackedOrder; isSeen?: boolean };

export function OrderPicture({ tracking, isSeen }: Props) {
  const { normalizedStatus: status, awaitedAt } = tracking;
  const picture = status === "error" ? "deliveryError" : tracking.picture;
  const mark = ORDER_STATUS_ICONS[status];
  return (
    <View style={styles.frame}>
      {picture ? (
        <Image source={IMAGE_SOURCE_MAP[picture]} contentFit="contain" style={styles.picture} />
      ) : (
        <RunningClock estimate={awaitedAt} isSeen={isSeen} />
      )}
      {mark && <Image source={IMAGE_SOURCE_MAP[mark]} style={styles[mark]} />}
    </View>
  );
}

function RunningClock({ estimate, isSeen }: { estimate: string; isSeen?: boolean }) {
  const { getFormattedDelayTime: delay, variant } = useDelay(estimate, {
    step: TIME_CONSTANTS.SECONDS_IN_MINUTE,
    isSeen,
  });
  const time = `${delay.hours}:${delay.minutes}`;
  return <TrackingClock size={CLOCK} time={time} isLate={variant === DELAY_VARIANT.LATE} />;
}

const styles = StyleSheet.create({
  frame: { width: SIZE, height: SIZE, alignItems: "center", justifyContent: "center" },
  picture: { width: SIZE, height: SIZE },
  green_check: { position: "absolute", right: -4, bottom: -2, width: 32, height: 32 },
  red_alert: { position: "absolute", right: -6, bottom: -4, width: 40, height: 40 },
});
