import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { Text } from "@/components/base/Text";
import { colors } from "@/theme/colors";
import { typography } from "@/theme/typography";

type Props = { children: ReactNode; color?: string; noCenter?: boolean };

export function TitleText({ children, color = colors.palette.blue300, noCenter = false }: Props) {
  return (
    <Text role="heading" style={[styles.title, { color }, noCenter && styles.atStart]}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  title: { ...typography.styles.h4(), alignSelf: "center", flexShrink: 1, textAlign: "center" },
  atStart: { alignSelf: "flex-start", textAlign: "auto" },
});
