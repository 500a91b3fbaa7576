import { StyleSheet } from "react-native";
import { Icon } from "@/components/base/Icon";
import { colors } from "@/theme/colors";

const { neutral100, overlay50 } = colors.palette;

export function UsedCouponImageOverlay() {
  return <Icon icon="used_coupon" size={42} color={neutral100} containerStyle={styles.layer} />;
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: overlay50,
  },
});
