import { StyleSheet, View } from "react-native";
import { Screen } from "@/components/base/Screen";
import { Text } from "@/components/base/Text";
import { NVLButton } from "@/components/nvl/NVLButton";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

/** A way on for the shopper when a screen can't be drawn. */
export function TryAgain({ onPress }: { onPress: () => void }) {
  return (
    <Screen safeAreaEdges={["top", "bottom"]} contentContainerStyle={styles.content}>
      <View style={styles.texts}>
        <Text preset="subheading" tx="errorVScreen.title" style={styles.title} />
        <Text tx="errorVScreen.description" style={styles.centred} />
      </View>
      <NVLButton tx="errorVScreen.errorTryAgain" onPress={onPress} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, padding: spacing.large },
  texts: { flex: 1, justifyContent: "center", gap: spacing.medium },
  title: { color: colors.palette.blue100, textAlign: "center" },
  centred: { textAlign: "center" },
});
