import type { ComponentProps } from "react";
import { NVLHeaderWrapper } from "@/components/nvl/header/NVLHeaderWrapper";
import { goBack } from "@/routes/ref";

export function BenefitFrame(props: ComponentProps<typeof NVLHeaderWrapper>) {
  return (
    <NVLHeaderWrapper
      titleTx="favoriteScreen.yourFavorite"
      leftIcon="caretLeft"
      onLeftPress={goBack}
      {...props}
    />
  );
}
