import { StyleSheet, View } from "react-native";
import { Text } from "@/components/base/Text";
import { useSpoken } from "@/components/base/useSpoken";
import { shared } from "@/screens/checkout/styles";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

/** Says it inside the sheet: a toast would cover the button that tries again. */
export function SheetFailure({ title }: { title: string }) {
  useSpoken(title);
  return (
    <View role="alert" style={styles.band}>
      <Text text={title} style={[shared.strong, { color: colors.error }]} />
      <Text tx="genericErrorText.description" style={shared.error} />
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    marginBottom: spacing.small,
    padding: spacing.small,
    borderRadius: spacing.extraSmall,
    backgroundColor: colors.palette.lightRed100,
  },
});
