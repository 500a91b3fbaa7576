import { type TextKey, translate } from "@/texts/translate";

/** Blanks alone don't fill a field. */
export function requiredRules(error: TextKey, pattern = /\S/) {
  const message = translate(error);
  return { required: message, pattern: { value: pattern, message } };
}
