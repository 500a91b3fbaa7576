import { Text } from "@/components/base/Text";

export function WeeklyFavourite() {
  return <Text>Todavía no hay ejemplos.</Text>;
}
