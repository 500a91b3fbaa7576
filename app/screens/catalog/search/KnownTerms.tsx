import { StyleSheet, TouchableOpacity } from "react-native";
import { Icon, type IconName } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { useAppSelector } from "@/store/hooks";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { blue100, darkGrey100, grey700 } = colors.palette;

export function KnownTerms({ onChoose }: { onChoose: (term: string) => void }) {
  const history = useAppSelector(({ searchHistory }) => searchHistory.history);
  const topSearches = useAppSelector(({ catalog }) => catalog.topSearchesData?.topSearches);

  const rows = (terms: string[] | undefined, icon: IconName, color: string) =>
    [...new Set(terms)].map((term) => (
      <TouchableOpacity
        key={term}
        accessibilityRole="button"
        activeOpacity={0.7}
        onPress={() => onChoose(term)}
        style={styles.row}
      >
        <Icon icon={icon} size={spacing.mediumLarge} color={color} />
        <Text text={term} numberOfLines={1} style={styles.term} />
      </TouchableOpacity>
    ));

  return (
    <>
      {rows(history, "clock", grey700)}
      {rows(topSearches, "trending", blue100)}
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    height: spacing.huge,
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.small,
    paddingHorizontal: spacing.tiny,
  },
  term: { ...typography.styles.bodyM("", darkGrey100), flex: 1 },
});
