import { useNavigation } from "@react-navigation/native";
import { StyleSheet, TouchableOpacity } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { blue100 } = colors.palette;

type Props = { customBackAction?: () => void };

export function BackRow({ customBackAction }: Props) {
  const navigation = useNavigation();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.7}
      onPress={customBackAction ?? navigation.goBack}
      style={styles.row}
    >
      <Icon icon="caretLeft" color={blue100} size={24} />
      <Text tx="geolocation.back" style={typography.styles.bodyM("", blue100)} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    alignSelf: "flex-start",
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.tiny,
    minHeight: spacing.huge,
    paddingHorizontal: spacing.small,
  },
});
