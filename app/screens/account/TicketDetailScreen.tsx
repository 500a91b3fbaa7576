import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function TicketDetailScreen() {
  return <PlaceholderScreen name="TicketDetailScreen" />;
}
