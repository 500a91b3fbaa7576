import type { TextInputProps } from "react-native";
import { translate } from "@/texts/translate";

/**
 * iPhones' number pads have no return key: React Native shows a button with this label above them.
 */
export function returnLabel({ enterKeyHint, returnKeyType }: TextInputProps): string {
  const isNext = enterKeyHint === "next" || returnKeyType === "next";
  return translate(isNext ? "components.returnKey.next" : "components.returnKey.done");
}
