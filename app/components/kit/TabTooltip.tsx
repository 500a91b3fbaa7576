import { StyleSheet, View } from "react-native";
import { Text } from "@/components/base/Text";
import { useSpoken } from "@/components/base/useSpoken";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { blue100, neutral100 } = colors.palette;

type Props = { title?: string; description?: string };

export function TabTooltip({ title, description }: Props) {
  useSpoken([title, description].filter(Boolean).join(". "));
  return (
    <View accessibilityRole="alert" style={styles.tooltip}>
      <View style={styles.arrow} />
      <View style={styles.box}>
        {title && <Text style={typography.styles.bodySBold("", neutral100)}>{title}</Text>}
        {description && (
          <Text style={[typography.styles.bodyS("", neutral100), title && styles.belowTitle]}>
            {description}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  tooltip: { alignItems: "center" },
  arrow: {
    width: 0,
    height: 0,
    borderLeftWidth: 8,
    borderRightWidth: 8,
    borderBottomWidth: 8,
    borderLeftColor: colors.transparent,
    borderRightColor: colors.transparent,
    borderBottomColor: blue100,
  },
  box: {
    maxWidth: "90%",
    paddingVertical: spacing.extraSmall,
    paddingHorizontal: spacing.small,
    borderRadius: spacing.extraSmall,
    backgroundColor: blue100,
  },
  belowTitle: { marginTop: spacing.extraSmall },
});
