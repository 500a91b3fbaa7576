import { useEffect, useState } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { TabTooltip } from "@/components/kit/TabTooltip";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { blue100 } = colors.palette;

const TOOLTIP_MS = 5000;

type Props = { onPress: () => void; disabled?: boolean; tooltip?: string };

/** While it is disabled, a press says why. */
export function EmployeeDiscountButton({ onPress, disabled = false, tooltip }: Props) {
  const [refusedPresses, setRefusedPresses] = useState(0);
  useEffect(() => {
    if (refusedPresses === 0) return;
    const timer = setTimeout(() => setRefusedPresses(0), TOOLTIP_MS);
    return () => clearTimeout(timer);
  }, [refusedPresses]);

  return (
    <View>
      <TouchableOpacity
        accessibilityHint={disabled ? tooltip : undefined}
        accessibilityRole="button"
        activeOpacity={0.7}
        hitSlop={{ top: spacing.small }}
        onPress={disabled ? () => setRefusedPresses(refusedPresses + 1) : onPress}
      >
        <View style={[styles.row, disabled && styles.disabled]}>
          <Icon icon="plus" size={20} color={blue100} />
          <Text tx="checkout.employeeDiscount.title" style={styles.label} />
        </View>
      </TouchableOpacity>
      {disabled && refusedPresses > 0 && !!tooltip && <TabTooltip description={tooltip} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: spacing.extraLarge,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: spacing.tiny,
  },
  disabled: { opacity: 0.5 },
  label: typography.styles.bodySBold("", blue100),
});
