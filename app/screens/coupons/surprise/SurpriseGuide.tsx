import { StyleSheet } from "react-native";
import { Text } from "@/components/base/Text";
import { StepperList } from "@/components/nvl/cards/StepperList";
import { NVLHeaderWrapper } from "@/components/nvl/header/NVLHeaderWrapper";
import { NVLButton } from "@/components/nvl/NVLButton";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const steps = [
  { number: 1, image: require("@/assets/images/cartFrame.svg") },
  { number: 2, image: require("@/assets/images/scanFrame.svg") },
  { number: 3, image: require("@/assets/images/cashierFrame.svg") },
] as const;

export function SurpriseGuide({ onBack, onDone }: { onBack: () => void; onDone: () => void }) {
  const items = steps.map(({ number, image }) => ({
    title: translate(`surpriseStepper.title${number}`),
    description: translate(`surpriseStepper.desc${number}`),
    image,
  }));
  return (
    <NVLHeaderWrapper
      titleTx="surpriseCoupon.scannerHeader"
      leftIcon="back"
      onLeftPress={onBack}
      styleChildren={styles.body}
    >
      <Text tx="surpriseStepper.mainTitle" size="xl" weight="bold" style={styles.title} />
      <StepperList items={items} />
      <NVLButton tx="surpriseStepper.bottomButton" onPress={onDone} style={styles.button} />
    </NVLHeaderWrapper>
  );
}

const styles = StyleSheet.create({
  body: {
    gap: spacing.medium,
    paddingTop: spacing.large,
    paddingBottom: spacing.large,
    paddingHorizontal: spacing.medium,
  },
  title: { marginBottom: spacing.extraSmall, lineHeight: 28, color: colors.palette.grey900 },
  button: { width: "100%", marginTop: "auto" },
});
