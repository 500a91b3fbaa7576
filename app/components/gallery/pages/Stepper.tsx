import { Text } from "@/components/base/Text";

export function Stepper() {
  return <Text>Todavía no hay ejemplos.</Text>;
}
