import type { ComponentProps } from "react";
import { NVLHeaderWrapper } from "@/components/nvl/header/NVLHeaderWrapper";
import { useBackAction } from "@/utils/useBackAction";

type Props = ComponentProps<typeof NVLHeaderWrapper> & { onBack: () => void };

export function CouponFrame({ onBack, ...frame }: Props) {
  useBackAction(() => void onBack());
  return <NVLHeaderWrapper leftIcon="caretLeft" onLeftPress={onBack} {...frame} />;
}
