import { StyleSheet, View } from "react-native";
import { Text } from "@/components/base/Text";
import { useIsInView } from "@/components/kit/useIsInView";
import { ChronometerIcon } from "@/components/tracking/ChronometerIcon";
import { DELAY_VARIANT, type DelayVariant, useDelay } from "@/components/tracking/delay";
import { type TextKey, translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { shadows } from "@/theme/shadows";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { blue300, lightBlue100, neutral100, outOfStockBackground, outOfStockText } = colors.palette;

const getVariantStyles = (variant: DelayVariant) =>
  variant === DELAY_VARIANT.LATE
    ? { backgroundColor: outOfStockBackground, color: outOfStockText }
    : { backgroundColor: lightBlue100, color: blue300 };

/** The only part of the screen that is drawn again each second. */
export function Chronometer({ estimate }: { estimate: string }) {
  const [frame, isSeen] = useIsInView();
  const { getFormattedDelayTime, variant } = useDelay(estimate, { isSeen });
  const { hours, minutes, seconds } = getFormattedDelayTime;
  const { backgroundColor, color } = getVariantStyles(variant);
  const colon = <Text tx="tracking.colon" style={[styles.value, styles.colon, { color }]} />;
  return (
    <View ref={frame} collapsable={false}>
      <View
        accessible
        role="timer"
        aria-label={translate(`tracking.clock.${variant}`, { time: `${hours}:${minutes}` })}
        style={[styles.box, { backgroundColor }]}
      >
        <ChronometerIcon size={40} variant={variant} />
        <View style={styles.units}>
          <Unit value={hours} label="tracking.hours" color={color} />
          {colon}
          <Unit value={minutes} label="tracking.minutes" color={color} />
          {colon}
          <Unit value={seconds} label="tracking.seconds" color={color} />
        </View>
      </View>
      {variant === DELAY_VARIANT.LATE && <LateLabel />}
    </View>
  );
}

function Unit({ value, label, color }: { value: string; label: TextKey; color: string }) {
  return (
    <View style={styles.unit}>
      <Text text={value} style={[styles.value, { color }]} />
      <Text tx={label} style={[styles.label, { color }]} />
    </View>
  );
}

/** Lies over the upper left corner of what it stands in. */
export function LateLabel() {
  return (
    <View style={styles.late}>
      <Text tx="tracking.lateText" style={styles.lateText} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    ...shadows.softMini,
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.extraSmall,
    paddingTop: spacing.medium,
    paddingBottom: spacing.small,
    paddingHorizontal: spacing.small,
    borderRadius: spacing.small,
  },
  units: { flex: 1, flexDirection: "row" },
  unit: { flex: 1, alignItems: "center" },
  value: { ...typography.styles.h3Bold(), fontVariant: ["tabular-nums"] },
  colon: { marginTop: -spacing.micro },
  label: typography.styles.bodyXs(),
  late: {
    position: "absolute",
    top: -spacing.small,
    left: -spacing.extraSmall,
    paddingVertical: spacing.micro,
    paddingHorizontal: spacing.extraSmall,
    borderRadius: spacing.small,
    backgroundColor: outOfStockText,
  },
  lateText: typography.styles.bodyXsBold("", neutral100),
});
