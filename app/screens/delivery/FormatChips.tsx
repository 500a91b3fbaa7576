import { Pressable, StyleSheet, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { type PickupFormat, pickupFormats } from "@/components/delivery/pickupFormats";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { blue100, grey200, grey900, lightBlue300 } = colors.palette;

type Props = { chosen: PickupFormat[]; onChange: (chosen: PickupFormat[]) => void };

export function FormatChips({ chosen, onChange }: Props) {
  return (
    <View style={styles.row}>
      {pickupFormats.map((format) => {
        const isChosen = chosen.includes(format);
        const others = chosen.filter((other) => other !== format);
        return (
          <Pressable
            key={format.label}
            aria-checked={isChosen}
            onPress={() => onChange(isChosen ? others : [...others, format])}
            role="checkbox"
            style={[styles.chip, isChosen && styles.chosen]}
          >
            <Icon icon={format.logo} size={18} />
            <Text style={typography.styles.bodyXs("", grey900)}>{format.label}</Text>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: spacing.tiny, marginTop: spacing.small },
  chip: {
    flexGrow: 1,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: spacing.tiny,
    minHeight: spacing.semiHugeXl,
    borderWidth: 1,
    borderColor: grey200,
    borderRadius: spacing.extraSmall,
  },
  chosen: { borderColor: blue100, backgroundColor: lightBlue300 },
});
