import { StyleSheet, TouchableOpacity, View } from "react-native";
import { SpokenText } from "@/components/base/SpokenText";
import { Text } from "@/components/base/Text";
import { shared } from "@/screens/checkout/styles";
import type { TextKey } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { blue300, darkGrey200, warningBackground } = colors.palette;

type Props = { tx: TextKey; action?: { tx: TextKey; onPress: () => void } };

export function PaymentNotice({ tx, action }: Props) {
  return (
    <View style={[shared.pressableRow, styles.band]}>
      <SpokenText tx={tx} style={styles.text} />
      {action && (
        <TouchableOpacity
          activeOpacity={0.7}
          onPress={action.onPress}
          accessibilityRole="button"
          style={styles.button}
        >
          <Text tx={action.tx} style={styles.label} />
        </TouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    paddingHorizontal: spacing.medium,
    paddingVertical: spacing.extraSmall,
    backgroundColor: warningBackground,
  },
  text: { ...typography.styles.bodyS("", darkGrey200), flex: 1 },
  button: { maxWidth: spacing.xxlarge, minHeight: spacing.semiHugeXl, justifyContent: "center" },
  label: { ...typography.styles.bodySBold("", blue300), textAlign: "center" },
});
