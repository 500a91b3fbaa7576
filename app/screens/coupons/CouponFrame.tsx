import type { ComponentProps } from "react";
import { NVLHeaderWrapper } from "@/components/nvl/header/NVLHeaderWrapper";
import { useBackAction } from "@/utils/useBackAction";

type Props = ComponentProps<typeof NVLHeaderWrapper> & { onBack: () => void };

/** The standard screen, whose header's caret and the phone's back button both call `onBack`. */
export function CouponFrame({ onBack, ...frame }: Props) {
  useBackAction(() => void onBack());
  return <NVLHeaderWrapper leftIcon="caretLeft" onLeftPress={onBack} {...frame} />;
}
