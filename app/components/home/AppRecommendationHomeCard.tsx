import { LinearGradient } from "expo-linear-gradient";
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from "react-native";
import { Text } from "@/components/base/Text";
import { Constants } from "@/config/constants/Constants";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const { firstRed, secondRed, thirdRed, neutral100 } = colors.palette;

const fromLeft = { start: { x: 0, y: 0 }, end: { x: 1, y: 0 } };

type Props = { style?: StyleProp<ViewStyle>; isDisabled?: boolean; onPress: () => void };

export function AppRecommendationHomeCard({ style, isDisabled = false, onPress }: Props) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.7}
      disabled={isDisabled}
      onPress={onPress}
      style={style}
    >
      <LinearGradient colors={[firstRed, secondRed, thirdRed]} {...fromLeft} style={styles.card}>
        <Text
          tx="appRecommendation.title"
          txOptions={{ amount: Constants.RECOMMENDATION_DISCOUNT_AMOUNT }}
          weight="bold"
          numberOfLines={2}
          style={styles.title}
        />
      </LinearGradient>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: { padding: spacing.medium, borderRadius: spacing.small },
  title: { color: neutral100 },
});
