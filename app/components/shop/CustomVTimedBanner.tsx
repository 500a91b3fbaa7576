import { StyleSheet, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { type BannerProps, CustomVBanner } from "@/components/shop/CustomVBanner";
import { useCountdown } from "@/components/shop/useCountdown";
import type { TimerBannerVariant } from "@/services/shop/types";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { darkGrey200, neutral100 } = colors.palette;

/** Shows between its two instants and counts down to the second; without both it is a plain banner. */
export function CustomVTimedBanner({
  banner,
  onPress,
}: BannerProps & { banner: TimerBannerVariant }) {
  const { active, from, to, endDatePrefix } = banner;
  const { countdown, shouldShowBanner } = useCountdown(Date.parse(from), Date.parse(to));
  const hasWindow = from !== "" && to !== "";
  if (!active || (hasWindow && !shouldShowBanner)) return null;
  return (
    <CustomVBanner banner={banner} onPress={onPress}>
      {hasWindow && endDatePrefix !== "" && (
        <View style={styles.chip}>
          <Icon icon="clock" size={spacing.smallLarge} color={darkGrey200} />
          <Text text={`${endDatePrefix} ${countdown}`} style={styles.countdown} />
        </View>
      )}
    </CustomVBanner>
  );
}

const styles = StyleSheet.create({
  chip: {
    position: "absolute",
    left: spacing.small,
    bottom: spacing.extraSmall,
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.tiny,
    paddingVertical: spacing.micro,
    paddingHorizontal: spacing.extraSmall,
    borderRadius: spacing.small,
    backgroundColor: neutral100,
  },
  countdown: { ...typography.styles.bodyXsBold("", darkGrey200), fontVariant: ["tabular-nums"] },
});
