import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { SpokenText } from "@/components/base/SpokenText";
import { Text } from "@/components/base/Text";
import { SubCartOption } from "@/components/cart/SubCartOption";
import type { SubCartCard } from "@/components/cart/subCartCards";
import { BottomSheetModal } from "@/components/kit/BottomSheetModal";
import { CustomButton } from "@/components/kit/CustomButton";
import { Spinner } from "@/components/kit/Spinner";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

type Props = {
  visible: boolean;
  onClose: () => void;
  carts: SubCartCard[];
  onContinue: (id: string, enabled: boolean, originalType: string) => void;
  loading?: boolean;
  onRetry?: () => void;
};

/** Asks which part of a split cart to open. */
export function AvailableCartsBottomSheet({
  visible,
  onClose,
  carts,
  onContinue,
  loading = false,
  onRetry,
}: Props) {
  const [selectedId, setSelectedId] = useState<string>();
  const selected = carts.find(({ id }) => id && id === selectedId);
  const title = translate("plp.availableCarts.title");
  const button = {
    title: translate("plp.availableCarts.buttonLabel"),
    disabled: !selected || loading,
    onPress: () => selected && onContinue(selected.id, selected.enabled, selected.originalType),
  };
  return (
    <BottomSheetModal
      visible={visible}
      onClose={onClose}
      title={title}
      closeButtonOnHeader
      buttons={[button]}
    >
      {loading && (
        <View style={styles.middle}>
          <Spinner inline />
          <Text tx="plp.availableCarts.loading" style={styles.text} />
        </View>
      )}
      {!loading && carts.length === 0 && onRetry && (
        <View style={styles.middle}>
          <SpokenText tx="genericErrorText.title" style={styles.text} />
          <CustomButton type="outlined" title={translate("plp.error.btn")} onPress={onRetry} />
        </View>
      )}
      {!loading && (
        <View role="radiogroup" aria-label={title} style={styles.cards}>
          {carts.map((card) => (
            <SubCartOption
              key={card.id}
              card={card}
              isSelected={card === selected}
              onPress={() => setSelectedId(card.id)}
            />
          ))}
        </View>
      )}
    </BottomSheetModal>
  );
}

const styles = StyleSheet.create({
  middle: {
    minHeight: spacing.enormous,
    alignItems: "center",
    justifyContent: "center",
    gap: spacing.medium,
  },
  text: typography.styles.bodyM("", colors.palette.grey800),
  cards: { gap: spacing.medium, paddingVertical: spacing.extraSmall },
});
