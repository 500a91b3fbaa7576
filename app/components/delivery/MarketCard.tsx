import { StyleSheet, View } from "react-native";
import { Icon, type IconName } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { CardFrame } from "@/components/delivery/CardFrame";
import type { TextKey } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { darkGrey200, grey200, grey800 } = colors.palette;

export type Market = {
  name: string;
  address: string;
  location: string;
  distance: string;
  logoSrc?: IconName;
  services: { type: TextKey; iconSrc: IconName }[];
};

type Props = { data: Market; selected: boolean; onPress: () => void };

export function MarketCard({ data, selected, onPress }: Props) {
  return (
    <CardFrame onPress={onPress} selected={selected}>
      <View style={styles.header}>
        <Icon icon={data.logoSrc} size={28} />
        <Text style={styles.name}>{data.name}</Text>
        <Text style={styles.dim}>{data.distance}</Text>
      </View>
      <Text style={styles.dim}>{data.address}</Text>
      <Text style={styles.dim}>{data.location}</Text>
      <View style={styles.tags}>
        {data.services.map(({ type, iconSrc }) => (
          <View key={type} style={styles.tag}>
            <Icon icon={iconSrc} color={grey800} size={14} />
            <Text tx={type} style={typography.styles.bodyXs("", grey800)} />
          </View>
        ))}
      </View>
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.extraSmall,
    marginBottom: spacing.tiny,
  },
  name: { ...typography.styles.h4("", darkGrey200), flex: 1 },
  dim: typography.styles.bodyS("", colors.textDim),
  tags: {
    flexDirection: "row",
    flexWrap: "wrap",
    gap: spacing.extraSmall,
    marginTop: spacing.extraSmall,
  },
  tag: {
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.tiny,
    paddingVertical: spacing.micro,
    paddingHorizontal: spacing.extraSmall,
    borderWidth: 1,
    borderColor: grey200,
    borderRadius: spacing.tiny,
  },
});
