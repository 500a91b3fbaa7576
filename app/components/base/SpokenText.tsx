import { Text, type TextProps } from "@/components/base/Text";
import { useSpoken } from "@/components/base/useSpoken";
import { translate } from "@/texts/translate";

/** Screen readers read this text out when it appears: a field's error, the outcome of a press. */
export function SpokenText({ tx, txOptions, text, ...others }: Omit<TextProps, "children">) {
  const message = tx ? translate(tx, txOptions) : text;
  useSpoken(message);
  return <Text aria-live="polite" text={message} {...others} />;
}
