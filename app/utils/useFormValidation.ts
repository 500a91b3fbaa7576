/** Whether every field of a form holds something; the fields' own rules are another matter. */
export function useFormValidation(values: object): boolean {
  return Object.values(values).every(Boolean);
}
