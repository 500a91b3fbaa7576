import type { ErrorInfo } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { Button } from "@/components/base/Button";
import { Icon } from "@/components/base/Icon";
import { Screen } from "@/components/base/Screen";
import { Text } from "@/components/base/Text";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

type Props = { error: Error; errorInfo: ErrorInfo | null; onReset: () => void };

export function ErrorDetails({ error, errorInfo, onReset }: Props) {
  return (
    <Screen preset="fixed" safeAreaEdges={["top", "bottom"]} contentContainerStyle={styles.content}>
      <View style={styles.heading}>
        <Icon icon="ladybug" size={64} />
        <Text preset="subheading" tx="errorScreen.title" style={styles.title} />
        <Text tx="errorScreen.friendlySubtitle" />
      </View>
      <ScrollView style={styles.details} contentContainerStyle={styles.detailsContent}>
        <Text weight="bold" text={String(error).trim()} style={styles.error} />
        <Text
          selectable
          text={String(errorInfo?.componentStack ?? "").trim()}
          style={styles.stack}
        />
      </ScrollView>
      <Button preset="reversed" tx="errorScreen.reset" style={styles.button} onPress={onReset} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: "center", padding: spacing.large },
  heading: { flex: 1, alignItems: "center" },
  title: { color: colors.error, marginBottom: spacing.medium },
  details: {
    flex: 2,
    width: "100%",
    marginVertical: spacing.medium,
    borderRadius: 6,
    backgroundColor: colors.separator,
  },
  detailsContent: { padding: spacing.medium },
  error: { color: colors.error },
  stack: { marginTop: spacing.medium, color: colors.textDim },
  button: { paddingHorizontal: spacing.huge, backgroundColor: colors.error },
});
