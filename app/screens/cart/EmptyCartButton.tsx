import { StyleSheet, TouchableOpacity } from "react-native";
import { Text } from "@/components/base/Text";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { blue100, grey700 } = colors.palette;

export function EmptyCartButton({ disabled, onPress }: { disabled: boolean; onPress: () => void }) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.7}
      disabled={disabled}
      hitSlop={spacing.small}
      onPress={onPress}
    >
      <Text tx="checkout.cart.emptyCart" style={[styles.label, disabled && styles.disabled]} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  label: typography.styles.bodyM("", blue100),
  disabled: { color: grey700, opacity: 0.5 },
});
