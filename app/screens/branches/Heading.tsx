import { Text, type TextProps } from "@/components/base/Text";
import { pageStyles } from "@/screens/branches/pageStyles";

export function Heading({ style, ...others }: TextProps) {
  return (
    <Text accessibilityRole="header" weight="bold" {...others} style={[pageStyles.strong, style]} />
  );
}
