import { Text } from "@/components/base/Text";

export function ListItem() {
  return <Text>Todavía no hay ejemplos.</Text>;
}
