import { StyleSheet, TouchableOpacity } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { palette } = colors;

type Props = {
  categoryName: string;
  productCount: number;
  isExpanded: boolean;
  onPress: () => void;
};

export function CategoryHeader({ categoryName, productCount, isExpanded, onPress }: Props) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.7}
      aria-expanded={isExpanded}
      onPress={onPress}
      style={styles.header}
    >
      <Text text={categoryName} style={styles.name} />
      <Text text={String(productCount)} style={styles.count} />
      <Icon
        icon={isExpanded ? "caretUp" : "caretDown"}
        size={20}
        color={palette.blue100}
        containerStyle={styles.caret}
      />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  header: {
    minHeight: spacing.huge,
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.extraSmall,
    paddingVertical: spacing.extraSmall,
    paddingHorizontal: spacing.medium,
    borderBottomWidth: 1,
    borderColor: palette.grey200,
    backgroundColor: palette.lightBlue100,
  },
  name: { ...typography.styles.BodyMBold("", palette.darkGrey200), flexShrink: 1 },
  count: {
    ...typography.styles.bodyXsBold("", palette.blue200),
    minWidth: spacing.large,
    flexShrink: 0,
    paddingHorizontal: spacing.extraSmall,
    borderRadius: spacing.mediumSmall,
    textAlign: "center",
    backgroundColor: palette.lightBlue300,
  },
  caret: { marginStart: "auto" },
});
