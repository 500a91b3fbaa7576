import type { ComponentProps } from "react";
import { StyleSheet } from "react-native";
import { EmptyState } from "@/components/base/EmptyState";
import { spacing } from "@/theme/spacing";

type Props = ComponentProps<typeof EmptyState> & { onRetry?: () => void };

/** An empty state in the middle of the room that the missing content leaves. */
export function Nothing({ onRetry, ...state }: Props) {
  return (
    <EmptyState
      buttonTx={onRetry && "errorVScreen.errorTryAgain"}
      buttonOnPress={onRetry}
      headingStyle={styles.heading}
      style={styles.nothing}
      {...state}
    />
  );
}

const styles = StyleSheet.create({
  heading: { width: "100%" },
  nothing: {
    flexGrow: 1,
    alignSelf: "stretch",
    justifyContent: "center",
    paddingVertical: spacing.large,
  },
});
