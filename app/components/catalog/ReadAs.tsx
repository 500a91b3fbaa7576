import type { ReactNode } from "react";
import { Platform, type StyleProp, View, type ViewStyle } from "react-native";

/** In browsers the role `image` makes the label replace the content. */
const ROLE = Platform.OS === "web" ? "image" : "text";

type Props = { label: string; style?: StyleProp<ViewStyle>; children: ReactNode };

/** Makes screen readers say `label` instead of the content. */
export function ReadAs({ label, style, children }: Props) {
  return (
    <View accessible accessibilityRole={ROLE} accessibilityLabel={label} style={style}>
      {children}
    </View>
  );
}
