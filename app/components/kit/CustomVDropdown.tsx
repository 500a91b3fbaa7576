import { useState } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { blue100, darkGrey200, grey200, grey300, grey700, grey800, neutral100 } = colors.palette;

type Props = {
  label: string;
  options: readonly { value: string; label: string }[];
  value?: string;
  onValueChange: (value: string) => void;
  placeholder?: string;
};

export function CustomVDropdown({ label, options, value, onValueChange, placeholder = "" }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const chosen = options.find((option) => option.value === value);
  const shown = chosen?.label ?? placeholder;

  function choose(next: string) {
    onValueChange(next);
    setIsOpen(false);
  }

  return (
    <View style={[styles.frame, isOpen && styles.openFrame]}>
      <Text aria-hidden text={label} style={[styles.label, isOpen && styles.openLabel]} />
      <TouchableOpacity
        accessibilityLabel={`${label} ${shown}`}
        accessibilityRole="button"
        activeOpacity={0.7}
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.row}
      >
        <Text text={shown} style={[styles.text, !chosen && styles.placeholder]} />
        <Icon
          icon={isOpen ? "caretUp" : "caretDown"}
          size={20}
          color={isOpen ? blue100 : darkGrey200}
        />
      </TouchableOpacity>
      {isOpen &&
        options.map((option) => (
          <TouchableOpacity
            key={option.value}
            accessibilityRole="button"
            activeOpacity={0.7}
            onPress={() => choose(option.value)}
            style={[styles.row, styles.option]}
          >
            <Text text={option.label} style={styles.text} />
          </TouchableOpacity>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    marginTop: spacing.extraSmall,
    padding: 1,
    borderWidth: 1,
    borderColor: grey300,
    borderRadius: spacing.extraSmall,
  },
  openFrame: { padding: 0, borderWidth: 2, borderColor: blue100 },
  label: {
    ...typography.styles.bodyXs("", grey800),
    position: "absolute",
    top: -spacing.mediumSmall,
    left: spacing.extraSmall,
    paddingHorizontal: spacing.tiny,
    backgroundColor: neutral100,
  },
  openLabel: { color: blue100 },
  row: {
    minHeight: spacing.huge,
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: spacing.small,
  },
  option: { borderTopWidth: 1, borderColor: grey200 },
  text: { ...typography.styles.bodyM("", darkGrey200), flex: 1 },
  placeholder: { color: grey700 },
});
