import { Pressable, StyleSheet, View } from "react-native";
import { Icon, type IconName } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { blue100, grey200, grey500, neutral100, neutral900 } = colors.palette;

const { BodyMBold, bodyM, bodyS, bodySBold } = typography.styles;

/**
 * The text styles of a plain and of a chosen tab. Tabs with a count are `crowded`: their titles
 * have less room.
 */
const labels = { roomy: [bodyM, BodyMBold], crowded: [bodyS, bodySBold] } as const;

export type TabItem = {
  key: string;
  /** The text itself, not its key. */
  title: string;
  /** What screen readers say instead of an abbreviated title. */
  accessibilityLabel?: string;
  icon?: IconName;
  count?: number;
  disabled?: boolean;
  tooltipText?: string;
};

type Props = { tab: TabItem; isChosen: boolean; tint: string; onPress: () => void };

export function Tab({ tab, isChosen, tint, onPress }: Props) {
  const { title, icon, count, disabled = false, tooltipText } = tab;
  const color = isChosen ? tint : grey500;
  const isCrowded = count !== undefined;
  const label = labels[isCrowded ? "crowded" : "roomy"][isChosen ? 1 : 0];
  return (
    <Pressable
      accessibilityHint={disabled ? tooltipText : undefined}
      accessibilityLabel={tab.accessibilityLabel}
      accessibilityRole="tab"
      aria-disabled={disabled}
      aria-selected={isChosen}
      onPress={onPress}
      style={({ pressed }) => [
        styles.tab,
        isCrowded && styles.crowded,
        isChosen && styles.chosen,
        pressed && styles.pressed,
      ]}
    >
      {icon && <Icon icon={icon} color={color} style={styles.icon} />}
      <Text style={[label("", color), styles.label]}>{title}</Text>
      {count !== undefined && (
        <View style={[styles.badge, isChosen && { backgroundColor: tint }]}>
          <Text style={typography.styles.bodyXsBold("", isChosen ? neutral100 : neutral900)}>
            {count}
          </Text>
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tab: {
    flexGrow: 1,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: spacing.extraSmall,
    minHeight: spacing.huge,
    paddingVertical: spacing.extraSmall,
    paddingHorizontal: spacing.micro,
    borderBottomWidth: 2,
    borderBottomColor: grey200,
  },
  crowded: { gap: spacing.tiny },
  chosen: { borderBottomColor: blue100 },
  pressed: { opacity: 0.7 },
  icon: { width: 24, height: 20 },
  label: { flexShrink: 1, textAlign: "center" },
  badge: {
    minWidth: 20,
    alignItems: "center",
    paddingHorizontal: 6,
    borderRadius: 10,
    backgroundColor: grey200,
  },
});
