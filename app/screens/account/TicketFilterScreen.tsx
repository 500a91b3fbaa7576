import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function TicketFilterScreen() {
  return <PlaceholderScreen name="TicketFilterScreen" />;
}
