import { StyleSheet, View } from "react-native";
import { Icon, type IconName } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { palette } = colors;

type Look = { ground: string; ink: string; icon: IconName };

const looks: Partial<Record<string, Look>> = {
  credit: { ground: palette.lightBlue100, ink: palette.nvlCreditBlue, icon: "creditCardNVL" },
  prepaid: { ground: palette.lightRed100, ink: palette.ribbonRedDark, icon: "prepaidCardNVL" },
  miNorvale: { ground: palette.lightPurple100, ink: palette.miNorvaleText, icon: "miNV" },
};

type Props = {
  text: string;
  type: string;
};

export function NVLPromoTag({ text, type }: Props) {
  const look = looks[type];
  return (
    <View style={[styles.tag, { backgroundColor: look?.ground }]}>
      <Icon icon={look?.icon} size={spacing.medium} />
      <Text
        text={text}
        numberOfLines={1}
        style={[styles.text, { color: look?.ink ?? colors.text }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  tag: {
    maxWidth: "100%",
    flexDirection: "row",
    alignSelf: "flex-start",
    alignItems: "center",
    gap: spacing.tiny,
    marginBottom: spacing.extraSmall,
    paddingHorizontal: spacing.micro,
    paddingVertical: spacing.tiny,
    borderRadius: spacing.micro,
  },
  text: { ...typography.styles.bodyXsBold(), flexShrink: 1 },
});
