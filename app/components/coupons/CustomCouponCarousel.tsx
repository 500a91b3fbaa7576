import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from "react-native";
import { Image } from "@/components/base/Image";
import { Text } from "@/components/base/Text";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { verticalScale } from "@/theme/scale";
import { shadows } from "@/theme/shadows";
import { spacing } from "@/theme/spacing";
import { formatDate } from "@/utils/dates";

const { palette } = colors;

type Props = {
  title: string;
  description: string;
  urlImage?: string;
  expirationDate?: string;
  onPress: () => void;
  couponWrapperStyle?: StyleProp<ViewStyle>;
};

/** One small coupon card in a slider, not the slider. */
export function CustomCouponCarousel(props: Props) {
  const { title, description, urlImage, expirationDate, onPress, couponWrapperStyle } = props;
  const lastDay = formatDate(expirationDate, "dd/MM/yy");
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.7}
      onPress={onPress}
      style={[styles.card, couponWrapperStyle]}
    >
      <Image source={urlImage} style={styles.picture} />
      <View style={styles.texts}>
        <Text text={title} weight="bold" numberOfLines={2} style={styles.title} />
        <Text text={description} size="xxs" numberOfLines={2} style={styles.description} />
        {lastDay !== "" && (
          <Text
            text={`${translate("home.expiration")} ${lastDay}`}
            size="xxs"
            style={styles.chip}
          />
        )}
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: {
    ...shadows.softMini,
    minHeight: verticalScale(100),
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.small,
    padding: spacing.small - 1,
    borderWidth: 1,
    borderRadius: 15,
    borderColor: palette.grey150,
    backgroundColor: palette.neutral100,
  },
  picture: {
    width: "33%",
    maxWidth: 76,
    aspectRatio: 1,
    borderRadius: 12,
    backgroundColor: palette.grey100,
  },
  texts: { flex: 1, alignItems: "flex-start", gap: spacing.tiny },
  title: { lineHeight: 18, color: palette.grey900 },
  description: { lineHeight: 14 },
  chip: {
    marginRight: -spacing.extraSmall,
    paddingHorizontal: spacing.tiny,
    borderRadius: spacing.tiny,
    overflow: "hidden",
    color: palette.blue200,
    backgroundColor: palette.lightBlue300,
  },
});
