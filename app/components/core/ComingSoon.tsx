import { StyleSheet, View } from "react-native";
import { AutoImage } from "@/components/base/AutoImage";
import { Text } from "@/components/base/Text";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

/** Stands where a feature is still to be built. */
export function ComingSoon() {
  return (
    <View style={styles.box}>
      <AutoImage source={require("@/assets/images/shoppingBag.svg")} />
      <Text tx="common.soon" size="lg" weight="medium" style={styles.text} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: "center", gap: spacing.medium, paddingVertical: spacing.huge },
  text: { color: colors.palette.blue100 },
});
