import { Text } from "@/components/base/Text";

export function Collapsibles() {
  return <Text>Todavía no hay ejemplos.</Text>;
}
