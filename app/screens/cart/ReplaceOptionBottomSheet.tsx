import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Text } from "@/components/base/Text";
import { CardFrame } from "@/components/delivery/CardFrame";
import { BottomSheetModal } from "@/components/kit/BottomSheetModal";
import { RadioMark } from "@/components/kit/RadioMark";
import { Spinner } from "@/components/kit/Spinner";
import { type ReplaceOption, replaceOptions } from "@/screens/cart/replaceOptions";
import { sheetStyles } from "@/screens/cart/sheetStyles";
import type { ReplacementPreference } from "@/services/cart/types";
import { useAppSelector } from "@/store/hooks";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

type Props = {
  visible: boolean;
  selectedOption?: ReplaceOption;
  onClose: () => void;
  onContinue: (code: ReplacementPreference) => void;
};

export function ReplaceOptionBottomSheet({ visible, selectedOption, onClose, onContinue }: Props) {
  const isLoading = useAppSelector(({ cart }) => cart.replacementPreferenceLoading);
  const [tapped, setTapped] = useState<ReplaceOption>();
  if (tapped && !visible) setTapped(undefined);
  const chosen = tapped ?? selectedOption;
  return (
    <BottomSheetModal
      visible={visible}
      onClose={onClose}
      title={translate("checkout.cart.replaceProduct.bottomsheet.title")}
      subtitle={translate("checkout.cart.replaceProduct.bottomsheet.subtitle")}
      subTitleCustomStyle={sheetStyles.text}
      buttons={[
        {
          title: translate("checkout.cart.replaceProduct.bottomsheet.button"),
          disabled: isLoading || !chosen,
          onPress: () => chosen && onContinue(chosen.code),
        },
      ]}
    >
      {isLoading ? (
        <Spinner inline style={sheetStyles.spinner} />
      ) : (
        <View role="radiogroup" style={styles.list}>
          {replaceOptions.map((option) => (
            <ReplaceOptionItem
              key={option.code}
              option={option}
              isSelected={option === chosen}
              onSelect={() => setTapped(option)}
            />
          ))}
        </View>
      )}
    </BottomSheetModal>
  );
}

type ItemProps = { option: ReplaceOption; isSelected: boolean; onSelect: () => void };

function ReplaceOptionItem({ option, isSelected, onSelect }: ItemProps) {
  return (
    <CardFrame selected={isSelected} onPress={onSelect} style={styles.item}>
      <RadioMark isSelected={isSelected} />
      <View style={styles.texts}>
        <Text text={option.title} style={styles.title} />
        <Text text={option.description} style={styles.description} />
      </View>
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  list: { gap: spacing.extraSmall },
  item: { flexDirection: "row", gap: spacing.small },
  texts: { flex: 1 },
  title: typography.styles.bodySBold("", colors.palette.darkGrey200),
  description: typography.styles.bodyXs("", colors.palette.grey800),
});
