import { useState } from "react";
import type { Control, FieldError } from "react-hook-form";
import { ScrollView, StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { CustomVFormInput } from "@/components/kit/CustomVFormInput";
import { PHONE_COUNTRIES } from "@/config/constants/phoneCountries";
import { requiredRules } from "@/screens/checkout/delivery/requiredRules";
import { shared } from "@/screens/checkout/styles";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const KEY = "checkout.delivery.addReceiverModal.forms";

type Country = (typeof PHONE_COUNTRIES)[number];

type Props = {
  control: Control<{ name: string; lastName: string; dni: string; phoneNumber: string }>;
  error?: FieldError;
  onChangeText: (text: string) => void;
  onSubmit: () => void;
};

/** The country's calling code is not part of the value. */
export function PhoneField({ control, error, onChangeText, onSubmit }: Props) {
  const [country, setCountry] = useState<Country>(PHONE_COUNTRIES[0]);
  const [isOpen, setIsOpen] = useState(false);
  const shown = `${country.id} ${country.code}`;

  function choose(next: Country) {
    if (next !== country) onChangeText("");
    setCountry(next);
    setIsOpen(false);
  }

  return (
    <View>
      <CustomVFormInput
        control={control}
        name="phoneNumber"
        rules={requiredRules(`${KEY}.phoneError`)}
        error={error}
        label={translate(`${KEY}.phone`)}
        placeholder={translate(`${KEY}.phonePlaceholder`)}
        autoComplete="tel-national"
        inputMode="tel"
        enterKeyHint="send"
        onChangeText={onChangeText}
        onSubmitEditing={onSubmit}
        style={styles.input}
      />
      <TouchableOpacity
        accessibilityLabel={translate(`${KEY}.country`, { shown, country: country.name })}
        activeOpacity={0.7}
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        accessibilityRole="button"
        style={[styles.inField, styles.country]}
      >
        <Text text={shown} style={shared.strong} />
        <Icon icon={isOpen ? "caretUp" : "caretDown"} size={16} />
      </TouchableOpacity>
      <Icon
        icon="phone"
        size={20}
        color={colors.palette.blue100}
        containerStyle={[styles.inField, styles.icon]}
      />
      {isOpen && (
        <ScrollView
          horizontal
          keyboardShouldPersistTaps="handled"
          showsHorizontalScrollIndicator={false}
          style={[styles.inField, styles.countries]}
          contentContainerStyle={styles.choices}
        >
          {PHONE_COUNTRIES.map((one) => (
            <TouchableOpacity
              key={one.id}
              activeOpacity={0.7}
              onPress={() => choose(one)}
              accessibilityRole="button"
              style={styles.choice}
            >
              <Text text={one.name} style={shared.strong} />
              <Text text={one.code} style={shared.detail} />
            </TouchableOpacity>
          ))}
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  input: { paddingStart: spacing.giant + spacing.small, paddingEnd: spacing.semiHuge },
  // At the height of the input, which lies below its label.
  inField: { position: "absolute", top: spacing.large + spacing.tiny, height: spacing.huge },
  country: {
    width: spacing.giant,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: spacing.tiny,
    borderEndWidth: 1,
    borderColor: colors.palette.grey300,
  },
  icon: { end: spacing.small, justifyContent: "center", pointerEvents: "none" },
  // The countries cover the number: below the field they could be out of sight.
  countries: {
    start: spacing.giant,
    end: 0,
    borderWidth: 1,
    borderStartWidth: 0,
    borderColor: colors.palette.grey300,
    backgroundColor: colors.palette.neutral100,
  },
  choices: { gap: spacing.medium, paddingHorizontal: spacing.small },
  choice: { height: "100%", flexDirection: "row", alignItems: "center", gap: spacing.tiny },
});
