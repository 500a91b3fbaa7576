import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function BrancheList() {
  return <PlaceholderScreen name="BrancheList" />;
}
