import { Text, type TextProps } from "@/components/base/Text";
import { useSpoken } from "@/components/base/useSpoken";
import { translate } from "@/texts/translate";

/** A message that screen readers say by themselves: an error at a field, the outcome of a press. */
export function SpokenText({ tx, txOptions, text, ...others }: Omit<TextProps, "children">) {
  const message = tx ? translate(tx, txOptions) : text;
  useSpoken(message);
  return <Text aria-live="polite" text={message} {...others} />;
}
