import { StyleSheet, View } from "react-native";
import { Icon, type IconName } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { Badge } from "@/components/delivery/Badge";
import { LockableCard, type LockableCardProps } from "@/components/delivery/LockableCard";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { blue100, grey300, grey900, neutral100 } = colors.palette;

export type OptionCardProps = LockableCardProps & {
  title: string;
  titleColor?: string;
  description: string;
  iconUri?: IconName;
  badgeText?: string;
};

export function OptionCard({
  title,
  titleColor = blue100,
  description,
  iconUri,
  badgeText,
  ...card
}: OptionCardProps) {
  return (
    <LockableCard {...card}>
      {badgeText && <Badge>{badgeText}</Badge>}
      <View style={[styles.row, card.disabled && styles.dimmed]}>
        <View style={[styles.mark, card.selected && styles.chosenMark]} />
        <View style={styles.texts}>
          <Text style={typography.styles.BodyMBold("", titleColor)}>{title}</Text>
          <Text style={typography.styles.bodyM("", grey900)}>{description}</Text>
        </View>
        <Icon icon={iconUri} />
      </View>
    </LockableCard>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: spacing.small },
  dimmed: { opacity: 0.7 },
  texts: { flex: 1 },
  mark: {
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 1.5,
    borderColor: grey300,
    backgroundColor: neutral100,
  },
  chosenMark: { borderWidth: 6, borderColor: blue100 },
});
