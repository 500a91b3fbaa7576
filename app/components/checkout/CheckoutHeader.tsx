import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Text } from "@/components/base/Text";
import { GoBackButton } from "@/components/kit/GoBackButton";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

type Props = { title?: string; goBack?: () => void; right?: ReactNode };

export function CheckoutHeader({ title, goBack, right }: Props) {
  return (
    <View style={styles.header}>
      <View style={styles.cell}>
        <GoBackButton onBackPress={goBack} />
      </View>
      <Text accessibilityRole="header" text={title} style={[styles.cell, styles.title]} />
      <View style={[styles.cell, styles.right]}>{right}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    minHeight: spacing.huge,
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: spacing.medium,
  },
  cell: { flex: 1 },
  title: { ...typography.styles.h4("", colors.palette.darkGrey200), textAlign: "center" },
  right: { alignItems: "flex-end" },
});
