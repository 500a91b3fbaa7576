import { ActivityIndicator, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";

type Props = {
  /** Places the spinner in the layout. By default it lies over its parent view. */
  inline?: boolean;
  size?: "small" | "large";
  /** What screen readers call the spinner. */
  label?: string;
  color?: string;
  style?: StyleProp<ViewStyle>;
};

export function Spinner({
  inline = false,
  size = "large",
  label = translate("components.loading"),
  color = colors.palette.blue100,
  style,
}: Props) {
  return (
    <ActivityIndicator
      accessible
      accessibilityLabel={label}
      color={color}
      size={size}
      style={[!inline && styles.spinner, style]}
    />
  );
}

const styles = StyleSheet.create({
  spinner: { position: "absolute", alignSelf: "center", marginTop: "50%" },
});
