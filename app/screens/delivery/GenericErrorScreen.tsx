import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function GenericErrorScreen() {
  return <PlaceholderScreen name="GenericErrorScreen" />;
}
