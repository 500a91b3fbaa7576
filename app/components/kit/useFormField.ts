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
  /** Changes the typed or pasted text before the rules check it. */
  clean?: (text: string) => string;
};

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
  clean,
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
    change: (text: string) => field.onChange(clean ? clean(text) : text),
    leave: field.onBlur,
    others,
  };
}
