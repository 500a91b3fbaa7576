import { StyleSheet } from "react-native";
import { Icon } from "@/components/base/Icon";
import { colors } from "@/theme/colors";
import { height, horizontalScale } from "@/theme/scale";
import { shadows } from "@/theme/shadows";
import { spacing } from "@/theme/spacing";

const SMALL_WINDOW = 600;

export function PromotionIconType({ miNV = false }: { miNV?: boolean }) {
  if (miNV) {
    return <Icon icon="miNV" size={horizontalScale(80)} containerStyle={styles.loyaltyMark} />;
  }
  return (
    <Icon
      icon="promotions_big"
      size={horizontalScale(30)}
      color={colors.palette.red200}
      containerStyle={styles.badge}
    />
  );
}

const styles = StyleSheet.create({
  loyaltyMark: {
    position: "absolute",
    zIndex: 1,
    top: -horizontalScale(height < SMALL_WINDOW ? 40 : 38),
    left: -horizontalScale(2),
  },
  badge: {
    ...shadows.softMini,
    position: "absolute",
    zIndex: 1,
    top: -horizontalScale(14),
    left: horizontalScale(10),
    padding: spacing.micro,
    borderRadius: 100,
    backgroundColor: colors.palette.neutral100,
  },
});
