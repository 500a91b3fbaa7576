import { Text } from "@/components/base/Text";

export function ChipsAndSheet() {
  return <Text>Todavía no hay ejemplos.</Text>;
}
