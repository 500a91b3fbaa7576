import { StyleSheet, View } from "react-native";
import { Text } from "@/components/base/Text";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { blue100, blue200, grey300, grey600, grey700, grey800, neutral100 } = colors.palette;

const STEPS = ["cart", "delivery", "payment"] as const;
const CIRCLE = spacing.large;

export type CheckoutStep = (typeof STEPS)[number];

const LOOKS = {
  done: { circle: blue200, number: neutral100, label: blue200 },
  active: { circle: blue100, number: neutral100, label: blue100 },
  // Texts as pale as the circle would be hard to read.
  ahead: { circle: grey300, number: grey800, label: grey700 },
};

export function CheckoutStepper({ activeStep }: { activeStep?: CheckoutStep }) {
  const active = activeStep ? STEPS.indexOf(activeStep) : -1;
  const label = activeStep && translate(`checkout.${activeStep}.title`);
  return (
    <View
      accessible
      aria-hidden={!label}
      aria-label={label && translate("checkout.step", { number: active + 1, label })}
      role="img"
      style={styles.row}
    >
      <View style={styles.line} />
      {STEPS.map((step, position) => {
        const passed = position < active ? LOOKS.done : LOOKS.ahead;
        const look = position === active ? LOOKS.active : passed;
        return (
          <View key={step} style={styles.step}>
            <View style={[styles.circle, { backgroundColor: look.circle }]}>
              <Text
                text={String(position + 1)}
                style={typography.styles.bodyXsBold("", look.number)}
              />
            </View>
            <Text
              tx={`checkout.${step}.title`}
              style={typography.styles.bodyXsBold("", look.label)}
            />
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    justifyContent: "space-between",
    marginHorizontal: spacing.medium,
    paddingBottom: spacing.tiny,
  },
  line: {
    position: "absolute",
    top: CIRCLE / 2,
    left: 0,
    right: 0,
    height: StyleSheet.hairlineWidth,
    backgroundColor: grey600,
  },
  step: { minWidth: spacing.hugeXxl, alignItems: "center", backgroundColor: neutral100 },
  circle: {
    minWidth: CIRCLE,
    minHeight: CIRCLE,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: CIRCLE,
  },
});
