import { type ReactNode, useState } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon, type IconName } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { shared } from "@/screens/checkout/styles";
import type { TextKey } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { blue400, darkGrey200, neutral100 } = colors.palette;

type Props = {
  tx: TextKey;
  count: number;
  icon?: IconName;
  defaultExpanded?: boolean;
  children: ReactNode;
};

export function Foldable({ tx, count, icon, defaultExpanded = false, children }: Props) {
  const [isOpen, setIsOpen] = useState(defaultExpanded);
  return (
    <>
      <TouchableOpacity
        activeOpacity={0.7}
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        accessibilityRole="button"
        style={[shared.pressableRow, styles.row]}
      >
        <Icon icon={icon} size={24} color={blue400} />
        <Text tx={tx} style={[shared.heading, styles.title]} />
        <View style={styles.badge}>
          <Text text={String(count)} style={typography.styles.bodyXsBold("", neutral100)} />
        </View>
        <Icon
          icon={isOpen ? "caretUp" : "caretDown"}
          size={20}
          color={darkGrey200}
          containerStyle={styles.caret}
        />
      </TouchableOpacity>
      {isOpen && children}
    </>
  );
}

const styles = StyleSheet.create({
  row: { gap: spacing.extraSmall, paddingVertical: spacing.extraSmall },
  title: { flexShrink: 1 },
  badge: {
    minWidth: spacing.mediumLarge,
    alignItems: "center",
    paddingHorizontal: spacing.tiny,
    borderRadius: spacing.mediumSmall,
    backgroundColor: blue400,
  },
  caret: { marginStart: "auto" },
});
