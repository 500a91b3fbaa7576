import { StyleSheet, TouchableOpacity } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const { blue100, lightBlue400, neutral100 } = colors.palette;
const TEXTS = "shopListScreen.members";

export function MembersHeaderButton({
  disabled,
  onPress,
}: {
  disabled: boolean;
  onPress: () => void;
}) {
  return (
    <TouchableOpacity
      activeOpacity={0.7}
      accessibilityRole="button"
      accessibilityLabel={translate(`${TEXTS}.add`)}
      accessibilityHint={disabled ? translate(`${TEXTS}.toastMessages.maxMembers`) : undefined}
      disabled={disabled}
      hitSlop={6}
      onPress={onPress}
      style={[styles.pill, disabled && styles.disabled]}
    >
      <Icon icon="user" size={16} color={neutral100} />
      <Text
        tx="shoppingList.modals.confirm.buttonText"
        size="xs"
        weight="medium"
        style={styles.label}
      />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  pill: {
    height: 33,
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.tiny,
    paddingHorizontal: spacing.small,
    borderRadius: 40,
    backgroundColor: blue100,
  },
  disabled: { backgroundColor: lightBlue400 },
  label: { color: neutral100 },
});
