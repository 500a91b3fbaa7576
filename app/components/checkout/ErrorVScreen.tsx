import { StyleSheet, View } from "react-native";
import { Image } from "@/components/base/Image";
import { Text } from "@/components/base/Text";
import { useSpoken } from "@/components/base/useSpoken";
import { CustomButton } from "@/components/kit/CustomButton";
import { useBottomBars } from "@/components/kit/useBottomBars";
import { useIsInFront } from "@/components/kit/useIsInFront";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { horizontalScale, verticalScale } from "@/theme/scale";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { blue350, listEmptyText, neutral200 } = colors.palette;

type Props = { title?: string; message?: string; buttonTitle?: string; buttonAction?: () => void };

export function ErrorVScreen({
  title = translate("errorVScreen.title"),
  message = translate("errorVScreen.description"),
  buttonTitle,
  buttonAction,
}: Props) {
  const { phoneBar } = useBottomBars();
  // While a payment is verified, the payment's screen may show this error behind the verification.
  useSpoken(useIsInFront() && `${title}. ${message}`);
  return (
    <View style={[styles.screen, { paddingBottom: phoneBar + spacing.large }]}>
      <View style={styles.middle}>
        <Image
          source={require("@/assets/images/error_v_Logo.svg")}
          contentFit="contain"
          style={styles.picture}
        />
        <Text role="heading" text={title} style={styles.title} />
        <Text text={message} style={styles.message} />
      </View>
      <View style={styles.foot}>
        <CustomButton
          title={buttonTitle || translate("errorVScreen.errorTryAgain")}
          onPress={buttonAction}
        />
      </View>
    </View>
  );
}

const width = horizontalScale(spacing.monster);

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: "center",
    paddingTop: spacing.extraLarge,
    backgroundColor: colors.background,
  },
  middle: { flex: 1, width, alignItems: "center", justifyContent: "center", gap: spacing.small },
  picture: {
    width: horizontalScale(spacing.enormousLarge),
    height: verticalScale(spacing.enormousLarge),
    flexShrink: 1,
  },
  title: { ...typography.styles.h3Bold("", blue350), textAlign: "center" },
  message: { ...typography.styles.bodySLight("", listEmptyText), textAlign: "center" },
  foot: { width, paddingTop: spacing.medium, borderTopWidth: 1, borderColor: neutral200 },
});
