import { type Control, useController, useFormState } from "react-hook-form";
import { StyleSheet, View } from "react-native";
import { CustomVCheckBox } from "@/components/delivery/CustomVCheckBox";
import { CustomVFormInput } from "@/components/kit/CustomVFormInput";
import {
  type AddressFields,
  type InputName,
  POSTAL_INPUTS,
  requiredInputs,
} from "@/screens/delivery/addressForm";
import { translate } from "@/texts/translate";
import { spacing } from "@/theme/spacing";

type Form = { control: Control<AddressFields>; defaults: AddressFields; isSaved: boolean };

export function AddressInputs(form: Form) {
  const { field: gated } = useController({ control: form.control, name: "private" });
  return (
    <View style={styles.form}>
      <View style={styles.row}>
        <Input form={form} name="province" />
        <Input form={form} name="location" />
      </View>
      <View style={styles.row}>
        <Input form={form} name="street" share={2} />
        <Input form={form} name="number" />
      </View>
      <View style={styles.row}>
        <Input form={form} name="postalCode" share={2} minWidth={120} />
        <Input form={form} name="floor" share={3} minWidth={172} />
      </View>
      <CustomVCheckBox
        disabled={form.isSaved}
        label={translate("geolocation.addressDetails.forms.private.label")}
        onValueChange={gated.onChange}
        value={gated.value}
      />
      {gated.value && (
        <>
          <View style={styles.row}>
            <Input form={form} name="neighborhood" />
          </View>
          <View style={styles.row}>
            <Input form={form} name="plot" />
            <Input form={form} name="sector" />
          </View>
        </>
      )}
    </View>
  );
}

/** `minWidth` keeps a long label on one line: on the narrowest phones its field takes a row. */
type InputProps = { form: Form; name: InputName; share?: number; minWidth?: number };

function Input({ form: { control, defaults, isSaved }, name, share = 1, minWidth }: InputProps) {
  const { errors } = useFormState({ control, name });
  const texts = `geolocation.addressDetails.forms.${name === "plot" ? "lot" : name}` as const;
  const isLocked = POSTAL_INPUTS.includes(name)
    ? defaults[name] !== ""
    : isSaved && name !== "floor";
  return (
    <View style={{ flex: share, minWidth }}>
      <CustomVFormInput
        autoComplete="off"
        control={control}
        editable={!isLocked}
        enterKeyHint="done"
        error={errors[name]}
        inputMode={name === "postalCode" ? "numeric" : "text"}
        label={translate(`${texts}.label`)}
        name={name}
        placeholder={translate(`${texts}.placeholder`)}
        rules={{ required: requiredInputs(true).includes(name) && translate(`${texts}.error`) }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: spacing.small },
  row: { flexDirection: "row", flexWrap: "wrap", gap: spacing.extraSmall },
});
