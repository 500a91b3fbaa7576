import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { Constants } from "@/config/constants/Constants";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const { blue100, grey200, grey900 } = colors.palette;

type Props = { style?: StyleProp<ViewStyle>; isDisabled?: boolean; onPress: () => void };

export function AppRecommendationCouponsCard({ style, isDisabled = false, onPress }: Props) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.7}
      disabled={isDisabled}
      onPress={onPress}
      style={[styles.card, style]}
    >
      <View>
        <Text tx="appRecommendation.titleBanner" size="xs" style={styles.title} />
        <Text text={Constants.RECOMMENDATION_DISCOUNT_AMOUNT} weight="bold" style={styles.amount} />
      </View>
      <Icon icon="share" size={24} color={blue100} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    padding: spacing.medium,
    borderWidth: 1,
    borderRadius: spacing.small,
    borderColor: grey200,
  },
  title: { color: grey900 },
  amount: { color: blue100 },
});
