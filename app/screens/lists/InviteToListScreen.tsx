import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function InviteToListScreen() {
  return <PlaceholderScreen name="InviteToListScreen" />;
}
