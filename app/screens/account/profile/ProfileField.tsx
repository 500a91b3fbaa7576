import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import type { Field, FieldChange } from "@/screens/account/profile/profileFields";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const { blue100, grey100, grey900, warningText } = colors.palette;

type Props = Field & { onPress: (change: FieldChange) => void };

export function ProfileField({ labelTx, value, change, isMissing, onPress }: Props) {
  const shown = isMissing ? translate("profileScreen.emptyEmailEcommerce") : value;
  const content = (
    <>
      <Text size="xxs" tx={labelTx} />
      <View style={styles.box}>
        {isMissing && <Icon icon="warning" size={20} color={warningText} />}
        <Text size="xs" text={shown} style={styles.value} />
        {change && <Icon icon="arrowCircle" size={24} color={blue100} />}
      </View>
    </>
  );
  if (!change) return <View accessible>{content}</View>;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.7}
      onPress={() => onPress(change)}
    >
      {content}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  box: {
    minHeight: spacing.semiHugeXl,
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.extraSmall,
    marginTop: spacing.tiny,
    paddingVertical: spacing.extraSmall,
    paddingHorizontal: spacing.small,
    borderRadius: spacing.extraSmall,
    backgroundColor: grey100,
  },
  value: { flex: 1, minWidth: 0, color: grey900 },
});
