import type { ComponentProps } from "react";
import { EmptyState } from "@/components/base/EmptyState";
import { pageStyles } from "@/screens/account/pageStyles";

type Props = Pick<ComponentProps<typeof EmptyState>, "preset"> & { onRetry?: () => void };

/** An empty state in the middle of the room that is left. */
export function Nothing({ preset, onRetry }: Props) {
  return (
    <EmptyState
      preset={preset}
      buttonTx={onRetry && "errorVScreen.errorTryAgain"}
      buttonOnPress={onRetry}
      headingStyle={pageStyles.wide}
      style={pageStyles.centred}
    />
  );
}
