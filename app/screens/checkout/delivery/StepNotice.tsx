import { StyleSheet } from "react-native";
import { SpokenText } from "@/components/base/SpokenText";
import type { DeliveryFailure } from "@/store/checkout/confirmDelivery.thunks";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

type Props = { failure: DeliveryFailure | null; missing?: "receiver" | "invoice" | "window" };

export function StepNotice({ failure, missing }: Props) {
  // The notice about `windowGone` disappears when another time is chosen.
  if (failure && (failure !== "windowGone" || missing)) {
    const tx = `checkout.delivery.failed.${failure}` as const;
    return <SpokenText tx={tx} style={[styles.band, styles.failure]} />;
  }
  return missing && <SpokenText tx={`checkout.delivery.missing.${missing}`} style={styles.band} />;
}

const styles = StyleSheet.create({
  band: {
    ...typography.styles.bodyXs("", colors.palette.blue300),
    paddingHorizontal: spacing.medium,
    paddingVertical: spacing.extraSmall,
    textAlign: "center",
    backgroundColor: colors.palette.lightBlue300,
  },
  failure: {
    ...typography.styles.bodySBold("", colors.error),
    backgroundColor: colors.palette.lightRed100,
  },
});
