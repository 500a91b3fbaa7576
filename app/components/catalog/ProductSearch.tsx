import { Pressable, StyleSheet, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { GoBackButton } from "@/components/kit/GoBackButton";
import { colors } from "@/theme/colors";
import { verticalScale } from "@/theme/scale";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { blue100, grey300, grey700 } = colors.palette;

type Props = {
  onInputFocus: () => void;
  onBackPress?: () => void;
  hasBackButton?: boolean;
  isHome?: boolean;
};

/** Looks like a search field, but is a button: `onInputFocus` opens the real search. */
export function ProductSearch({ onInputFocus, onBackPress, hasBackButton, isHome }: Props) {
  return (
    <View style={styles.row}>
      {hasBackButton && <GoBackButton onBackPress={onBackPress} />}
      <Pressable
        accessibilityRole="button"
        hitSlop={spacing.tiny}
        onPress={onInputFocus}
        style={styles.field}
      >
        <Text
          tx="plp.searchPlaceholder"
          numberOfLines={1}
          weight={isHome ? "regular" : "light"}
          style={styles.placeholder}
        />
        <Icon icon="searchPLP" size={spacing.large} color={blue100} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: spacing.medium },
  field: {
    flex: 1,
    minHeight: Math.max(spacing.semiHuge, verticalScale(spacing.extraLarge)),
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.tiny,
    paddingHorizontal: spacing.small,
    borderWidth: 1,
    borderColor: grey300,
    borderRadius: spacing.tiny,
    backgroundColor: colors.background,
  },
  placeholder: { flex: 1, color: grey700, fontSize: typography.styles.bodyS().fontSize },
});
