import type { ComponentProps } from "react";
import { StyleSheet } from "react-native";
import { EmptyState } from "@/components/base/EmptyState";
import { SecondTapShield } from "@/components/kit/SecondTapShield";
import { NVLHeaderWrapper } from "@/components/nvl/header/NVLHeaderWrapper";
import { goBack } from "@/navigation/ref";
import { spacing } from "@/theme/spacing";

/** The header and the sheet of the favourite's and the employee's screens. */
export function BenefitFrame(props: ComponentProps<typeof NVLHeaderWrapper>) {
  return (
    <>
      <NVLHeaderWrapper
        titleTx="favoriteScreen.yourFavorite"
        leftIcon="caretLeft"
        onLeftPress={goBack}
        {...props}
      />
      <SecondTapShield />
    </>
  );
}

export function Nothing({ preset }: { preset: "error" | "empty" | "favorites" }) {
  return <EmptyState preset={preset} style={styles.nothing} />;
}

const styles = StyleSheet.create({
  nothing: { marginVertical: "auto", paddingVertical: spacing.large, alignSelf: "stretch" },
});
