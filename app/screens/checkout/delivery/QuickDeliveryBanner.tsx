import { StyleSheet, View } from "react-native";
import { Image } from "@/components/base/Image";
import { Text } from "@/components/base/Text";
import { shared } from "@/screens/checkout/styles";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const KEY = "checkout.delivery.schedule.quickDeliveryBanner";

export function QuickDeliveryBanner() {
  return (
    <View accessible style={[shared.row, styles.panel]}>
      <Image
        source={require("@/assets/images/QuickDelivery.svg")}
        contentFit="contain"
        style={styles.picture}
      />
      <View style={[shared.stack, shared.fill]}>
        <Text style={shared.body}>
          {translate(`${KEY}.mainTextPart1`)}
          <Text tx={`${KEY}.mainTextBold`} style={shared.heading} />
          {translate(`${KEY}.mainTextPart2`)}
        </Text>
        <Text tx={`${KEY}.subText`} style={shared.detail} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    padding: spacing.medium,
    borderRadius: spacing.extraSmall,
    backgroundColor: colors.palette.lightBlue300,
  },
  picture: { width: spacing.massive, height: spacing.massive },
});
