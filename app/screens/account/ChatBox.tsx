import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function ChatBox() {
  return <PlaceholderScreen name="ChatBox" />;
}
