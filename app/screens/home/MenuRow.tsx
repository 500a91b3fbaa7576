import { StyleSheet, TouchableOpacity } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { Spinner } from "@/components/kit/Spinner";
import type { MenuItem } from "@/screens/home/useMenu";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const { blue100, grey200, grey500, grey900 } = colors.palette;

export function MenuRow({ item, hasRule }: { item: MenuItem; hasRule: boolean }) {
  const { labelTx, icon, onPress, disabled, isBusy } = item;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityHint={disabled ? translate("menuScreen.needsSignIn") : undefined}
      activeOpacity={0.7}
      disabled={disabled}
      onPress={onPress}
      style={[styles.row, hasRule && styles.ruled]}
    >
      <Icon icon={icon} size={24} color={disabled ? grey500 : blue100} />
      <Text tx={labelTx} style={[styles.label, disabled && styles.disabled]} />
      {disabled && <Icon icon="lock" size={16} color={grey500} />}
      {isBusy && <Spinner inline size="small" />}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: spacing.hugeXxl,
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.medium,
  },
  ruled: { borderBottomWidth: 1, borderBottomColor: grey200 },
  label: { flex: 1, color: grey900 },
  disabled: { color: grey500 },
});
