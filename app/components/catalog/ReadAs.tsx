import type { ReactNode } from "react";
import { Platform, type StyleProp, View, type ViewStyle } from "react-native";

/** Browsers read the label instead of the content only if the role is `image`. */
const ROLE = Platform.OS === "web" ? "image" : "text";

type Props = { label: string; style?: StyleProp<ViewStyle>; children: ReactNode };

/** Several texts or marks that a screen reader says as one sentence. */
export function ReadAs({ label, style, children }: Props) {
  return (
    <View accessible accessibilityRole={ROLE} accessibilityLabel={label} style={style}>
      {children}
    </View>
  );
}
