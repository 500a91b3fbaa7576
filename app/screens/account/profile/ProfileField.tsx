import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import type { ProfileKey } from "@/store/account/useUser";
import { type TextKey, translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const { blue100, grey100, grey900, warningText } = colors.palette;

type Props = {
  fieldKey: ProfileKey;
  fieldValue: string;
  labelTx: TextKey;
  isDisabled: boolean;
  /** The user must still choose this field's value. */
  isForValidate: boolean;
  onPress: (key: ProfileKey) => void;
};

export function ProfileField(props: Props) {
  const { fieldKey, fieldValue, labelTx, isDisabled, isForValidate, onPress } = props;
  const shown = isForValidate ? translate("profileScreen.emptyEmailEcommerce") : fieldValue;
  const content = (
    <>
      <Text size="xxs" tx={labelTx} />
      <View style={styles.box}>
        {isForValidate && <Icon icon="warning" size={20} color={warningText} />}
        <Text size="xs" text={shown} style={styles.value} />
        {!isDisabled && <Icon icon="arrowCircle" size={24} color={blue100} />}
      </View>
    </>
  );
  if (isDisabled) return <View accessible>{content}</View>;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.7}
      onPress={() => onPress(fieldKey)}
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
