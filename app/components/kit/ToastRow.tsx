import { Platform, StyleSheet, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { colors } from "@/theme/colors";
import { shadows } from "@/theme/shadows";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { neutral100 } = colors.palette;

/**
 * On phones, `toasts.ts` announces each toast; with `aria-live`, Android would read it out twice.
 */
const LIVE = Platform.OS === "web" ? "polite" : undefined;

type Props = {
  color: string;
  icon: "check" | "crossCircle";
  isVisible: boolean;
  texts: readonly (string | undefined)[];
};

export function ToastRow({ color, icon, isVisible, texts }: Props) {
  return (
    <View aria-live={LIVE} style={styles.place}>
      <View aria-hidden={!isVisible} style={[styles.row, { backgroundColor: color }]}>
        <Icon icon={icon} color={neutral100} size={24} />
        <View style={styles.texts}>
          {texts.filter(Boolean).map((text) => (
            <Text key={text} style={styles.text}>
              {text}
            </Text>
          ))}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { width: "90%" },
  row: {
    flexDirection: "row",
    alignItems: "center",
    padding: spacing.small,
    borderRadius: 10,
    ...shadows.softMini,
  },
  texts: { flex: 1, marginLeft: spacing.extraSmall },
  text: typography.styles.bodyXs("", neutral100),
});
