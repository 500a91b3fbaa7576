import { StyleSheet, View } from "react-native";
import { Image } from "@/components/base/Image";
import { SpokenText } from "@/components/base/SpokenText";
import { Text } from "@/components/base/Text";
import { TextField } from "@/components/base/TextField";
import { BottomSheetModal } from "@/components/kit/BottomSheetModal";
import type { SheetButton } from "@/components/kit/SheetProps";
import { Spinner } from "@/components/kit/Spinner";
import { useKeyboardHeight } from "@/components/kit/useKeyboardHeight";
import { fieldStyles } from "@/screens/cart/fieldStyles";
import { sheetStyles } from "@/screens/cart/sheetStyles";
import { useEmployeeDiscount } from "@/screens/cart/useEmployeeDiscount";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { typography } from "@/theme/typography";
import { formatPrice } from "@/utils/money";

const { blue100, grey800 } = colors.palette;

const KEY = "checkout.employeeDiscount";

type Props = {
  visible: boolean;
  onClose: () => void;
  discountApplied: boolean;
  onApplied: () => void;
};

type Discount = ReturnType<typeof useEmployeeDiscount>;

export function EmployeeDiscountModal({ visible, onClose, discountApplied, onApplied }: Props) {
  const discount = useEmployeeDiscount(visible, onApplied);
  const { keyboardHeight } = useKeyboardHeight();
  const { token, balanceData, isLoading } = discount;

  function close() {
    discount.onClearError();
    onClose();
  }

  const decline: SheetButton = {
    title: translate(`${KEY}.noUseButton`),
    type: "textOnly",
    onPress: close,
  };
  const next: SheetButton =
    balanceData === null || isLoading
      ? {
          title: translate(`${KEY}.checkBalanceButton`),
          disabled: !token || isLoading,
          onPress: discount.onCheckBalance,
        }
      : { title: translate(`${KEY}.useDiscountButton`), onPress: discount.onUseDiscount };
  const done: SheetButton = { title: translate(`${KEY}.successButton`), onPress: close };

  return (
    <BottomSheetModal
      visible={visible}
      onClose={close}
      title={translate(`${KEY}.title`)}
      closeButtonOnHeader
      keyboardOffset={keyboardHeight}
      keyboardShouldPersistTaps="handled"
      buttons={discountApplied ? [done] : [decline, next]}
    >
      <View style={sheetStyles.column}>
        {discountApplied ? <Applied /> : <Question {...discount} />}
      </View>
    </BottomSheetModal>
  );
}

function Applied() {
  return (
    <>
      <Image
        source={require("@/assets/images/EmployeeDiscountApplied.svg")}
        contentFit="contain"
        style={sheetStyles.picture}
      />
      <SpokenText tx={`${KEY}.successTitle`} style={sheetStyles.title} />
    </>
  );
}

function Question({ token, balanceData, isLoading, hasError, ...on }: Discount) {
  if (isLoading) return <Spinner inline style={sheetStyles.spinner} />;
  const note = [styles.note, balanceData !== null && styles.centered];
  return (
    <>
      {balanceData === null ? (
        <View>
          <TextField
            labelTx={`${KEY}.tokenLabel`}
            LabelTextProps={{ style: styles.label }}
            placeholderTx={`${KEY}.tokenPlaceholder`}
            autoComplete="off"
            keyboardType="numeric"
            returnKeyType="done"
            value={token}
            onChangeText={on.onType}
            onSubmitEditing={on.onCheckBalance}
            status={hasError ? "error" : undefined}
            inputWrapperStyle={fieldStyles.frame}
          />
          {hasError && <SpokenText tx={`${KEY}.tokenError`} style={fieldStyles.error} />}
        </View>
      ) : (
        <View>
          <Text tx={`${KEY}.balanceLabel`} style={sheetStyles.text} />
          <SpokenText text={formatPrice(balanceData)} style={[styles.balance, styles.centered]} />
        </View>
      )}
      <Text style={note}>
        {translate(`${KEY}.estimatedDiscountTextPart1`)}
        <Text tx={`${KEY}.estimatedDiscountBold1`} style={styles.bold} />
        {translate(`${KEY}.estimatedDiscountTextPart2`)}
        <Text tx={`${KEY}.estimatedDiscountBold2`} style={styles.bold} />
        {translate(`${KEY}.estimatedDiscountTextPart3`)}
      </Text>
      <Text tx={`${KEY}.finalAmountText`} style={note} />
    </>
  );
}

const styles = StyleSheet.create({
  label: typography.styles.bodySBold("", grey800),
  balance: typography.styles.h3Bold("", blue100),
  note: typography.styles.bodyXs("", grey800),
  bold: typography.styles.bodyXsBold("", grey800),
  centered: { textAlign: "center" },
});
