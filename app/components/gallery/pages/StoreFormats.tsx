import { Text } from "@/components/base/Text";

export function StoreFormats() {
  return <Text>Todavía no hay ejemplos.</Text>;
}
