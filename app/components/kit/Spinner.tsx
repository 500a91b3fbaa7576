import { ActivityIndicator, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";

type Props = { color?: string; style?: StyleProp<ViewStyle> };

/** Lies over the middle of the screen that waits. */
export function Spinner({ color = colors.palette.blue100, style }: Props) {
  return (
    <ActivityIndicator
      accessibilityLabel={translate("components.loading")}
      color={color}
      size="large"
      style={[styles.spinner, style]}
    />
  );
}

const styles = StyleSheet.create({
  spinner: { position: "absolute", alignSelf: "center", marginTop: "50%" },
});
