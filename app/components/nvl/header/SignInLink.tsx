import { Pressable, StyleSheet, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { layoutStyles } from "@/components/nvl/header/layoutStyles";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

type Props = { color: string; onPress?: () => void };

/** Greets a guest. */
export function SignInLink({ color, onPress }: Props) {
  return (
    <View style={layoutStyles.main}>
      <Text tx="customHeader.greetings" style={[layoutStyles.title, { color }]} />
      <Pressable
        accessibilityRole="link"
        hitSlop={spacing.extraSmall}
        onPress={onPress}
        style={styles.link}
      >
        <Text size="xs" tx="customHeader.register" style={[styles.text, { color }]} />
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
  text: { flexShrink: 1 },
});
