import {
  type Control,
  type FieldPath,
  type FieldPathValue,
  type FieldValues,
  useController,
  type ValidationRule,
} from "react-hook-form";

export type FormFieldProps<Values extends FieldValues, Name extends FieldPath<Values>> = {
  control: Control<Values>;
  name: Name;
  defaultValue?: FieldPathValue<Values, Name>;
  isRequired?: boolean;
  pattern?: ValidationRule<RegExp>;
  maxNumber?: number;
  minNumber?: number;
};

/** Binds a text field to one field of a form. The properties that it does not use come back. */
export function useFormField<
  Values extends FieldValues,
  Name extends FieldPath<Values>,
  Others extends object,
>({
  control,
  name,
  defaultValue,
  isRequired,
  pattern,
  maxNumber,
  minNumber,
  ...others
}: FormFieldProps<Values, Name> & Others) {
  const { field, fieldState } = useController({
    control,
    name,
    defaultValue,
    rules: { required: isRequired, pattern, max: maxNumber, min: minNumber },
  });
  return {
    isInvalid: fieldState.invalid,
    ref: field.ref,
    value: String(field.value ?? ""),
    change: field.onChange,
    leave: field.onBlur,
    others,
  };
}
