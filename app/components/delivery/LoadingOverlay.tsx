import { StyleSheet, View } from "react-native";
import { Spinner } from "@/components/kit/Spinner";
import { colors } from "@/theme/colors";

/** Covers its parent and takes all touches. */
export function LoadingOverlay() {
  return (
    <View style={styles.overlay}>
      <Spinner inline />
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.palette.overlayLight75,
  },
});
