import { StyleSheet } from "react-native";
import { EmptyState } from "@/components/base/EmptyState";
import { Screen } from "@/components/base/Screen";

/** A way on for the shopper when a screen can't be drawn. */
export function TryAgain({ onPress }: { onPress: () => void }) {
  return (
    <Screen safeAreaEdges={["top", "bottom"]} contentContainerStyle={styles.screen}>
      <EmptyState
        preset="error"
        headingTx="errorVScreen.title"
        contentTx="errorVScreen.description"
        buttonTx="errorVScreen.errorTryAgain"
        buttonOnPress={onPress}
        style={styles.content}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flex: 1, justifyContent: "center" },
});
