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
  /** Tidies what is typed or pasted before any rule sees it. */
  clean?: (text: string) => string;
};

/** Binds a text field to one field of a form. `others` holds the remaining properties. */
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
