import { es } from "./es";

/** Every text of the app by its dotted key; an unknown key does not compile. */
export type TextKey = keyof typeof es;

/** The values of a text's placeholders, by name. Numbers show as their plain digits. */
export type TextOptions = Readonly<Record<string, string | number>>;

/** The app speaks Spanish on every phone, so it is always laid out from left to right. */
export const isRTL: boolean = false;

const texts: Readonly<Record<string, string | undefined>> = es;

/** The text of a key, with each "{{name}}" replaced by the option of that name. */
export function translate(key: TextKey, options: TextOptions = {}): string {
  const text = texts[key] ?? key;
  return text.replace(/\{\{([^{}]+)\}\}/g, (_, name: string) => String(options[name] ?? ""));
}
