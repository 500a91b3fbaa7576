import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const { blue200, grey200, grey900, lightBlue300 } = colors.palette;

export function CreateContainer({ onPress }: { onPress: () => void }) {
  return (
    <View style={styles.block}>
      <Text tx="shopList.shopListMainScreen.create" weight="bold" style={styles.heading} />
      <TouchableOpacity
        activeOpacity={0.7}
        accessibilityRole="button"
        onPress={onPress}
        style={styles.row}
      >
        <Text tx="shopList.shopListMainScreen.placeholder" weight="medium" style={styles.label} />
        <Icon icon="plus" size={24} color={blue200} />
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    gap: spacing.small,
    marginHorizontal: spacing.medium,
    paddingTop: spacing.large,
    paddingBottom: spacing.medium,
    borderBottomWidth: 1,
    borderColor: grey200,
  },
  heading: { color: grey900 },
  row: {
    height: spacing.huge,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: spacing.small,
    borderRadius: spacing.extraSmall,
    backgroundColor: lightBlue300,
  },
  label: { color: blue200 },
});
