import { Text } from "@/components/base/Text";

export function SearchAndBranch() {
  return <Text>Todavía no hay ejemplos.</Text>;
}
