import { Text } from "@/components/base/Text";

export function Texts() {
  return <Text>Todavía no hay ejemplos.</Text>;
}
