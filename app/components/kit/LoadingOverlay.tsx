import { StyleSheet, View, type ViewProps } from "react-native";
import { Spinner } from "@/components/kit/Spinner";
import { colors } from "@/theme/colors";

type Props = ViewProps & {
  opaque?: boolean;
  label?: string;
};

/** Covers the parent view, so that taps don't reach its controls. */
export function LoadingOverlay({ opaque, label, style, children, ...view }: Props) {
  return (
    <View {...view} style={[styles.overlay, opaque && styles.opaque, style]}>
      <Spinner inline label={label} />
      {children}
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
  opaque: { backgroundColor: colors.background },
});
