import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function SearchBranchScreen() {
  return <PlaceholderScreen name="SearchBranchScreen" />;
}
