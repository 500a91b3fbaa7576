import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { spacing } from "@/theme/spacing";

type Props = { children: ReactNode; buttons: ReactNode };

/** A screen of the e-mail sheet: what it says scrolls when the phone is small, its buttons stay. */
export function SheetPage({ children, buttons }: Props) {
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        {children}
      </ScrollView>
      <View style={styles.buttons}>{buttons}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, gap: spacing.medium, paddingVertical: spacing.medium },
  buttons: { gap: spacing.extraSmall, paddingTop: spacing.extraSmall },
});
