import { Pressable, StyleSheet, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { layoutStyles } from "@/components/nvl/header/layoutStyles";
import { colors } from "@/theme/colors";
import { horizontalScale } from "@/theme/scale";
import { spacing } from "@/theme/spacing";

type Props = { id: string; color: string; onPress?: () => void };

export function SignInLink({ id, color, onPress }: Props) {
  return (
    <View style={layoutStyles.main}>
      <Text role="heading" tx="customHeader.greetings" style={[layoutStyles.title, { color }]} />
      <Pressable
        id={id}
        accessibilityRole="link"
        hitSlop={spacing.extraSmall}
        onPress={onPress}
        style={styles.link}
      >
        <Text tx="customHeader.register" style={[styles.text, { color }]} />
        <Icon icon="caretRight" size={16} color={colors.palette.neutral100} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  link: {
    flexDirection: "row",
    alignItems: "center",
    marginTop: spacing.tiny,
    marginLeft: spacing.medium,
  },
  /** On narrow phones a smaller font keeps the text on one line. */
  text: { flexShrink: 1, fontSize: Math.min(14, horizontalScale(14)), lineHeight: 21 },
});
