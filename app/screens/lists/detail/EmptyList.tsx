import { StyleSheet, View } from "react-native";
import { Text } from "@/components/base/Text";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const { blue100, grey500, grey900 } = colors.palette;
const TEXTS = "shopListScreen.helperInfo";

export function EmptyList() {
  return (
    <View style={styles.box}>
      <Text tx={`${TEXTS}.title`} weight="bold" style={styles.title} />
      <Text size="xs">
        <Text size="xs" tx={`${TEXTS}.subtitle1`} />
        <Text size="xs" tx={`${TEXTS}.subtitle2`} weight="bold" />
        <Text size="xs" tx={`${TEXTS}.subtitle3`} />
      </Text>
      <Text tx={`${TEXTS}.listTitle`} size="xs" weight="bold" style={styles.listTitle} />
      {(["item1", "item2"] as const).map((line) => (
        <View key={line} style={styles.line}>
          <Text aria-hidden tx={`${TEXTS}.arrow`} size="lg" style={styles.arrow} />
          <Text tx={`${TEXTS}.${line}`} size="xs" style={styles.lineText} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: spacing.small,
    margin: spacing.medium,
    padding: spacing.medium,
    borderWidth: 1,
    borderStyle: "dashed",
    borderColor: grey500,
    borderRadius: spacing.extraSmall,
  },
  title: { textAlign: "center", color: grey900 },
  listTitle: { color: grey900 },
  line: { flexDirection: "row" },
  arrow: { lineHeight: 21, color: blue100 },
  lineText: { flex: 1 },
});
