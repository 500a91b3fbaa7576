import { Text, type TextProps } from "@/components/base/Text";
import { useSpoken } from "@/components/base/useSpoken";
import { translate } from "@/texts/translate";

/** For texts that screen readers should say when they appear, such as a field's error. */
export function SpokenText({ tx, txOptions, text, ...others }: Omit<TextProps, "children">) {
  const message = tx ? translate(tx, txOptions) : text;
  useSpoken(message);
  return <Text aria-live="polite" text={message} {...others} />;
}
