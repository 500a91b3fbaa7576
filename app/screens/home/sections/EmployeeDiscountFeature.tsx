import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Image } from "@/components/base/Image";
import { Text } from "@/components/base/Text";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const { blue100, neutral100, red100 } = colors.palette;

export function EmployeeDiscountFeature({ onPress }: { onPress: () => void }) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.7}
      onPress={onPress}
      style={styles.card}
    >
      <Image
        source={require("@/assets/images/EmployeeDiscountBG.svg")}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.box}>
        <Image
          source={require("@/assets/images/EmployeeDiscount.svg")}
          alt={translate("menuScreen.employeeBenefits")}
          style={styles.logo}
        />
      </View>
      <View style={styles.pill}>
        <Text tx="employeeDiscountScreen.use" size="xs" weight="bold" style={styles.use} />
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    marginHorizontal: spacing.medium,
    padding: spacing.medium,
    overflow: "hidden",
    borderRadius: spacing.small,
    backgroundColor: red100,
  },
  box: { padding: spacing.extraSmall, borderRadius: spacing.small, backgroundColor: neutral100 },
  logo: { width: 113, height: 40 },
  pill: {
    paddingVertical: spacing.tiny,
    paddingHorizontal: spacing.medium,
    borderRadius: spacing.medium,
    backgroundColor: neutral100,
  },
  use: { color: blue100 },
});
