import type { ComponentProps } from "react";
import { StyleSheet } from "react-native";
import { EmptyState } from "@/components/base/EmptyState";
import { NVLHeaderWrapper } from "@/components/nvl/header/NVLHeaderWrapper";
import { spacing } from "@/theme/spacing";
import { useBackAction } from "@/utils/useBackAction";

type Props = ComponentProps<typeof NVLHeaderWrapper> & { onBack: () => void };

/** The standard screen, whose caret and the phone's back button do the same. */
export function CouponFrame({ onBack, ...frame }: Props) {
  useBackAction(() => {
    onBack();
    return true;
  });
  return <NVLHeaderWrapper leftIcon="caretLeft" onLeftPress={onBack} {...frame} />;
}

/** In the middle of the room that the missing content leaves. */
export function Nothing({ preset }: { preset: "error" | "coupons" }) {
  return <EmptyState preset={preset} style={styles.nothing} />;
}

const styles = StyleSheet.create({
  nothing: { flexGrow: 1, justifyContent: "center", paddingVertical: spacing.large },
});
