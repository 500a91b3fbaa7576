import { StyleSheet, View } from "react-native";
import { Text } from "@/components/base/Text";
import { StepperList } from "@/components/nvl/cards/StepperList";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const TEXTS = "shopList.shopListMainScreen";

const tip = (number: 1 | 2 | 3, image: number) => ({
  tipText: translate(`${TEXTS}.helperInfo.tip`),
  title: translate(`${TEXTS}.helperInfo.titleTip${number}`),
  description: translate(`${TEXTS}.helperInfo.descriptionTip${number}`),
  image,
});

export function StepperTipsShopList() {
  const stepperItems = [
    tip(1, require("@/assets/images/shopListStars.svg")),
    tip(2, require("@/assets/images/shopList.svg")),
    tip(3, require("@/assets/images/scanFrame.svg")),
  ];
  return (
    <View>
      <Text tx={`${TEXTS}.help`} weight="bold" style={styles.heading} />
      <Text tx={`${TEXTS}.helpDescription`} size="xs" style={styles.description} />
      <StepperList items={stepperItems} />
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { color: colors.palette.grey900 },
  description: { marginTop: spacing.tiny, marginBottom: spacing.large },
});
