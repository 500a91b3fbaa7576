import { StyleSheet, View } from "react-native";
import { CustomButton } from "@/components/kit/CustomButton";
import { isOrderLate } from "@/components/tracking/delay";
import type { TrackedOrder } from "@/components/tracking/trackingOf";
import { MapView, Marker } from "@/platform/map";
import { Chronometer, LateLabel } from "@/screens/tracking/Chronometer";
import { calculateMapCenter, isKnown, parseMapCoordinates } from "@/screens/tracking/mapCenter";
import type { TrackingEntry } from "@/services/tracking/types";
import { translate } from "@/texts/translate";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";
import { openOutside } from "@/utils/openLink";

type Props = { order: TrackingEntry["order"]; tracking: TrackedOrder };

export function TrackingMapCard({ order, tracking }: Props) {
  const { hasMap, isQuick, isPickup, awaitedAt, place } = tracking;
  const mapCoordinates = parseMapCoordinates(order.shippingData);
  const isTimed = isQuick && awaitedAt !== "";
  if (!mapCoordinates || !(hasMap || isTimed)) return null;

  const { customerLocation: home, storeLocation: store } = mapCoordinates;
  const region = hasMap && calculateMapCenter(mapCoordinates, isPickup);
  const trackingUrl = order.packageAttachment.packages[0]?.trackingUrl;
  return (
    <View>
      <View style={[styles.front, isTimed && region && styles.overMap]}>
        {isTimed ? <Chronometer estimate={awaitedAt} /> : isOrderLate(awaitedAt) && <LateLabel />}
      </View>
      {region && (
        <MapView label={translate("tracking.map")} initialRegion={region} style={styles.map}>
          {isKnown(home) && <Marker pin="pin_home" coordinate={home} title={place} />}
          {isKnown(store) && <Marker pin="pin_store" coordinate={store} title={store.name} />}
        </MapView>
      )}
      {!!trackingUrl && (
        <CustomButton
          title={translate("tracking.followOrderRealTime")}
          leftIcon={require("@/assets/images/orderTruck.svg")}
          onPress={() => openOutside(trackingUrl)}
          textStyle={styles.followText}
          style={[styles.follow, region && styles.followOverMap]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  front: { zIndex: 1, marginHorizontal: spacing.small },
  overMap: { marginBottom: -spacing.extraLarge },
  map: { height: spacing.monster, borderRadius: spacing.small, overflow: "hidden" },
  follow: { marginTop: spacing.small, marginHorizontal: spacing.small, paddingHorizontal: 0 },
  // The button covers only the map's edge, because the map's logo and controls are in its lower
  // corners.
  followOverMap: { marginTop: -spacing.extraSmall },
  followText: { fontSize: typography.styles.bodySBold().fontSize },
});
