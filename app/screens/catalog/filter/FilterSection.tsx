import type { ReactNode } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { blue100, blue200, darkGrey100, grey150, lightBlue300 } = colors.palette;

type Props = {
  title: string;
  expanded: boolean;
  onToggle: () => void;
  selected?: string;
  children: ReactNode;
};

export function FilterSection({ title, expanded, onToggle, selected, children }: Props) {
  return (
    <View style={styles.section}>
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={expanded}
        activeOpacity={0.7}
        onPress={onToggle}
        style={styles.header}
      >
        <Text text={title} style={styles.title} />
        {!!selected && (
          <View style={styles.badge}>
            <Text text={selected} style={styles.selected} />
          </View>
        )}
        <Icon
          icon={expanded ? "caretUp" : "caretDown"}
          size={spacing.mediumLarge}
          color={blue100}
          containerStyle={styles.chevron}
        />
      </TouchableOpacity>
      {expanded && <View style={styles.body}>{children}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { borderTopWidth: 1, borderTopColor: grey150 },
  header: {
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.extraSmall,
    padding: spacing.medium,
  },
  title: { ...typography.styles.bodyM("semi_bold", darkGrey100), flexShrink: 1 },
  badge: {
    paddingHorizontal: spacing.extraSmall,
    paddingVertical: spacing.micro,
    borderRadius: spacing.giant,
    backgroundColor: lightBlue300,
  },
  selected: typography.styles.bodyXsBold("", blue200),
  chevron: { marginLeft: "auto" },
  body: {
    flexDirection: "row",
    flexWrap: "wrap",
    paddingHorizontal: spacing.medium,
    paddingBottom: spacing.medium,
  },
});
