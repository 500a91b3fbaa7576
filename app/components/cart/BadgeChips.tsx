import { StyleSheet, View } from "react-native";
import { Icon, type IconName } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import type { BadgeChip } from "@/components/cart/types";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const badgeIcons: Record<NonNullable<BadgeChip["icon"]>, IconName> = {
  secondHalf: "secondHalf",
  installments: "installments",
  myNVL: "badgeNVL",
  firstPurchase: "badgeCupon",
  promo: "promo",
  discount: "discount",
};

export function BadgeChips({ chips }: { chips: BadgeChip[] }) {
  return (
    <View style={styles.chips}>
      {chips.map(({ text, icon, color = colors.palette.discountRed }) => (
        <View key={text} style={styles.chip}>
          <Icon icon={icon && badgeIcons[icon]} size={14} color={color} />
          <Text text={text} style={[styles.text, { color }]} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: "row", flexWrap: "wrap", columnGap: spacing.small },
  chip: { maxWidth: "100%", flexDirection: "row", alignItems: "center", gap: spacing.tiny },
  text: { ...typography.styles.bodyXsBold(), flexShrink: 1 },
});
