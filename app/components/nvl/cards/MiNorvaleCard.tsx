import { LinearGradient } from "expo-linear-gradient";
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Image } from "@/components/base/Image";
import { Text } from "@/components/base/Text";
import { Events } from "@/config/constants/Events";
import { colors } from "@/theme/colors";
import { fromRight } from "@/theme/gradients";
import { spacing } from "@/theme/spacing";
import { analyticsEvent } from "@/utils/analytics";

const { neutral100, neutral900, purple100 } = colors.palette;

const pictures = [
  require("@/assets/cards/loyalty.svg"),
  require("@/assets/cards/prepaid.svg"),
  require("@/assets/cards/credit.svg"),
];

type Props = {
  isAuth: boolean;
  onButtonPress: () => void;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Advertises "Mi Norvale", the loyalty programme, with its cards. */
export function MiNorvaleCard({ isAuth, onButtonPress, containerStyle }: Props) {
  function onPressMiNorvale() {
    analyticsEvent(Events.CARD_MINORVALE);
    onButtonPress();
  }

  return (
    <View style={[styles.fullWidth, containerStyle]}>
      <LinearGradient colors={[purple100, neutral900]} {...fromRight} style={styles.card}>
        <Text weight="bold" tx="miNorvaleCard.miNorvale" style={styles.text} />
        <View style={styles.pictures}>
          {pictures.map((picture) => (
            <Image key={picture} source={picture} contentFit="contain" style={styles.picture} />
          ))}
        </View>
        <TouchableOpacity
          activeOpacity={0.7}
          accessibilityRole="button"
          hitSlop={spacing.medium}
          onPress={onPressMiNorvale}
          style={styles.callToAction}
        >
          <Text
            weight="bold"
            tx={isAuth ? "miNorvaleCard.getMiNorvaleCard" : "miNorvaleCard.joinMiNorvale"}
            style={[styles.text, styles.callToActionText]}
          />
          <Icon icon="caretRight" size={12} color={neutral100} />
        </TouchableOpacity>
      </LinearGradient>
    </View>
  );
}

const styles = StyleSheet.create({
  fullWidth: { width: "100%" },
  card: { gap: spacing.small, padding: spacing.medium, borderRadius: 12 },
  text: { color: neutral100 },
  pictures: { flexDirection: "row", justifyContent: "space-between" },
  picture: { width: "32%", height: 70 },
  callToAction: {
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "flex-start",
    gap: spacing.tiny,
  },
  callToActionText: { fontSize: 12, lineHeight: 14 },
});
