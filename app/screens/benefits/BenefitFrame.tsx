import type { ComponentProps } from "react";
import { NVLHeaderWrapper } from "@/components/nvl/header/NVLHeaderWrapper";
import { goBack } from "@/navigation/ref";

/** The header and the sheet of the favourite's and the employee's screens. */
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
