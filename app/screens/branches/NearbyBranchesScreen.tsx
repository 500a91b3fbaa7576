import { PlaceholderScreen } from "@/components/core/PlaceholderScreen";

export function NearbyBranchesScreen() {
  return <PlaceholderScreen name="NearbyBranchesScreen" />;
}
