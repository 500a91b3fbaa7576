import { StyleSheet, View } from "react-native";
import { useIsJustShown } from "@/components/kit/useIsJustShown";

/** Covers a new screen for a moment: the second half of a double tap was meant for the last one. */
export function SecondTapShield() {
  return useIsJustShown() && <View collapsable={false} style={styles.shield} />;
}

const styles = StyleSheet.create({ shield: { ...StyleSheet.absoluteFill, zIndex: 1 } });
