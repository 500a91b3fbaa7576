import { type Control, useFormState } from "react-hook-form";
import { StyleSheet, View } from "react-native";
import { CustomVFormInput } from "@/components/kit/CustomVFormInput";
import type { InvoiceValues } from "@/screens/checkout/delivery/invoiceAddress";
import { requiredRules } from "@/screens/checkout/delivery/requiredRules";
import { translate } from "@/texts/translate";
import { spacing } from "@/theme/spacing";

const KEY = "checkout.delivery.billingAddressModal.forms";

const ROWS = [
  ["province", "location"],
  ["street", "number"],
  ["postalCode", "floor"],
] as const;

/** A field's width relative to the other field in its row, whose width is 1. */
const SHARES: Partial<Record<keyof InvoiceValues, number>> = {
  location: 1.2,
  street: 2,
  floor: 1.3,
};

type Props = { control: Control<InvoiceValues>; start: InvoiceValues; onSubmit: () => void };

export function InvoiceFields({ control, start, onSubmit }: Props) {
  const { errors } = useFormState({ control });

  function field(name: keyof InvoiceValues) {
    const isOptional = name === "floor";
    // Only the digits of a postal code are sent, so at least one digit is needed.
    const rules = requiredRules(`${KEY}.${name}.error`, name === "postalCode" ? /\d/ : undefined);
    return (
      <View key={name} style={{ flex: SHARES[name] ?? 1 }}>
        <CustomVFormInput
          control={control}
          name={name}
          rules={isOptional ? undefined : rules}
          error={errors[name]}
          label={translate(`${KEY}.${name}.label`)}
          placeholder={translate(`${KEY}.${name}.placeholder`)}
          readOnly={!isOptional && start[name] !== ""}
          inputMode={name === "number" ? "numeric" : "text"}
          autoComplete={name === "postalCode" ? "postal-code" : "off"}
          enterKeyHint="send"
          onSubmitEditing={onSubmit}
        />
      </View>
    );
  }

  return (
    <View style={styles.rows}>
      {ROWS.map((names) => (
        <View key={names[0]} style={[styles.row, names[1] === "floor" && styles.last]}>
          {names.map(field)}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: spacing.small, paddingBottom: spacing.medium },
  row: { flexDirection: "row", gap: spacing.small },
  // Aligns the inputs, although the floor's label takes two lines on a narrow phone.
  last: { alignItems: "flex-end" },
});
