import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function MyTicketsScreen() {
  return <PlaceholderScreen name="MyTicketsScreen" />;
}
