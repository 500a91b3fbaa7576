import { StyleSheet } from "react-native";
import { Text, type TextProps } from "@/components/base/Text";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

type Props = { benefit?: string; size: TextProps["size"] };

export function BenefitPill({ benefit, size }: Props) {
  return <Text text={benefit} size={size} weight="bold" numberOfLines={1} style={styles.pill} />;
}

const styles = StyleSheet.create({
  pill: {
    flexShrink: 0,
    maxWidth: "100%",
    overflow: "hidden",
    paddingHorizontal: spacing.extraSmall,
    borderRadius: 12,
    color: colors.palette.blue100,
    backgroundColor: colors.palette.neutral100,
  },
});
