import { Screen } from "@/components/base/Screen";
import { BranchSearch } from "@/screens/branches/choice/BranchSearch";
import { pageStyles } from "@/screens/branches/pageStyles";

export function SearchBranchScreen() {
  return (
    <Screen safeAreaEdges={["top", "bottom"]} contentContainerStyle={pageStyles.fill}>
      <BranchSearch />
    </Screen>
  );
}
