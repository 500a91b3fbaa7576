import type { FieldPath, FieldValues } from "react-hook-form";
import { StyleSheet, View } from "react-native";
import { SpokenText } from "@/components/base/SpokenText";
import { TextField, type TextFieldProps } from "@/components/base/TextField";
import { type FormFieldProps, useFormField } from "@/components/kit/useFormField";

type Props<Values extends FieldValues, Name extends FieldPath<Values>> = FormFieldProps<
  Values,
  Name
> &
  Omit<TextFieldProps, "defaultValue"> & { errorMessage?: string };

export function FormInput<Values extends FieldValues, Name extends FieldPath<Values>>(
  props: Props<Values, Name>,
) {
  const field = useFormField(props);
  const { errorMessage, onBlur, ...others } = field.others;
  return (
    <View>
      <TextField
        ref={field.ref}
        value={field.value}
        onChangeText={field.change}
        onBlur={(event) => {
          field.leave();
          onBlur?.(event);
        }}
        status={field.isInvalid ? "error" : undefined}
        {...others}
      />
      <SpokenText
        size="xxs"
        text={field.isInvalid ? errorMessage : undefined}
        style={styles.message}
      />
    </View>
  );
}

const styles = StyleSheet.create({ message: { minHeight: 18 } });
