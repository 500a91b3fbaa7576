import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { TabTooltip } from "@/components/kit/TabTooltip";
import { useExplained } from "@/components/kit/useExplained";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { blue100 } = colors.palette;

type Props = { onPress: () => void; disabled?: boolean; tooltip?: string };

/** A press on the disabled button says why it is disabled. */
export function EmployeeDiscountButton({ onPress, disabled = false, tooltip }: Props) {
  const [isExplained, explain] = useExplained();
  return (
    <View>
      <TouchableOpacity
        accessibilityHint={disabled ? tooltip : undefined}
        accessibilityRole="button"
        activeOpacity={0.7}
        hitSlop={{ top: spacing.small }}
        onPress={disabled ? () => explain(true) : onPress}
      >
        <View style={[styles.row, disabled && styles.disabled]}>
          <Icon icon="plus" size={20} color={blue100} />
          <Text tx="checkout.employeeDiscount.title" style={styles.label} />
        </View>
      </TouchableOpacity>
      {disabled && isExplained && !!tooltip && <TabTooltip description={tooltip} />}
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
