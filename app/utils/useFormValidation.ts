/** Whether every field of a form is filled in, not whether the form is valid. */
export function useFormValidation(values: object): boolean {
  return Object.values(values).every(Boolean);
}
