import { StyleSheet, View } from "react-native";
import { Text } from "@/components/base/Text";
import { GoBackButton } from "@/components/kit/GoBackButton";
import type { TextKey } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

export function TitleRow({ title, onBackPress }: { title: TextKey; onBackPress: () => void }) {
  return (
    <View style={styles.row}>
      <View style={styles.side}>
        <GoBackButton onBackPress={onBackPress} />
      </View>
      <Text role="heading" tx={title} style={styles.title} />
      <View style={styles.side} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    height: spacing.massive,
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: spacing.medium,
  },
  side: { flex: 1, alignItems: "flex-start" },
  title: typography.styles.BodyMBold("", colors.palette.darkGrey100),
});
