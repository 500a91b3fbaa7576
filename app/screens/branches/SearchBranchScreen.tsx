import { Screen } from "@/components/base/Screen";
import { SpokenHeading } from "@/components/base/SpokenHeading";
import { BranchSearch } from "@/screens/branches/choice/BranchSearch";
import { pageStyles } from "@/screens/branches/pageStyles";
import { translate } from "@/texts/translate";

export function SearchBranchScreen() {
  return (
    <Screen safeAreaEdges={["top", "bottom"]} contentContainerStyle={pageStyles.fill}>
      <SpokenHeading text={translate("scannerScreen.address")} />
      <BranchSearch />
    </Screen>
  );
}
