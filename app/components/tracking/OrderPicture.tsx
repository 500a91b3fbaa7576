import { StyleSheet, View } from "react-native";
import { Image } from "@/components/base/Image";
import { useDelay } from "@/components/tracking/delay";
import { TrackingClock } from "@/components/tracking/TrackingClock";
import type { TrackedOrder } from "@/components/tracking/trackingOf";

const IMAGE_SOURCE_MAP = {
  shopbox: require("@/assets/images/shopbox.svg"),
  starts_blue_box: require("@/assets/images/starts_blue_box.svg"),
  blenderbox: require("@/assets/images/blenderbox.svg"),
  deliveryError: require("@/assets/images/DeliveryError.svg"),
};

const SIZE = 100;
const CLOCK = 120;
const MINUTE = 60;

type Props = { tracking: TrackedOrder; isSeen?: boolean };

/** The picture or clock of the home's card, with the mark of an order that is over. */
export function OrderPicture({ tracking, isSeen }: Props) {
  const { normalizedStatus: status, kind, awaitedAt } = tracking;
  const picture = status === "error" ? "deliveryError" : kind.picture;
  return (
    <View style={styles.frame}>
      {picture ? (
        <Image source={IMAGE_SOURCE_MAP[picture]} contentFit="contain" style={styles.picture} />
      ) : (
        <RunningClock estimate={awaitedAt} isSeen={isSeen} />
      )}
      {status === "delivered" && (
        <Image source={require("@/assets/icons/green_check.svg")} style={styles.check} />
      )}
      {status === "canceled" && (
        <Image source={require("@/assets/icons/red_alert.svg")} style={styles.alert} />
      )}
    </View>
  );
}

function RunningClock({ estimate, isSeen }: { estimate: string; isSeen?: boolean }) {
  const { delayTime, variant } = useDelay(estimate, { step: MINUTE, isSeen });
  const time = `${delayTime.hours}:${delayTime.minutes}`;
  return <TrackingClock size={CLOCK} time={time} isLate={variant === "late"} />;
}

const styles = StyleSheet.create({
  frame: { width: SIZE, height: SIZE, alignItems: "center", justifyContent: "center" },
  picture: { width: SIZE, height: SIZE },
  check: { position: "absolute", right: -4, bottom: -2, width: 32, height: 32 },
  alert: { position: "absolute", right: -6, bottom: -4, width: 40, height: 40 },
});
