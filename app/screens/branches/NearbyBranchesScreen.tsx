import { useEffect, useEffectEvent, useState } from "react";
import { useGeolocation } from "@/components/branches/useGeolocation";
import { EmptyPage } from "@/components/kit/Nothing";
import { Spinner } from "@/components/kit/Spinner";
import { NVLHeaderWrapper } from "@/components/nvl/header/NVLHeaderWrapper";
import { BranchList } from "@/screens/branches/choice/BranchList";
import { Heading } from "@/screens/branches/Heading";
import { pageStyles } from "@/screens/branches/pageStyles";
import { useWays } from "@/screens/branches/useWays";
import { getNearbyBranches } from "@/store/branches/branches.thunks";
import { setUserLocation } from "@/store/branches/location";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { sessionNumber } from "@/utils/sessionNumber";

/** What to show when there are no branches, by the name of its empty state. */
type Outcome = "branchesPermissionsRequired" | "error" | "nearbyBranches";

export function NearbyBranchesScreen() {
  const { goBack, open } = useWays();
  const { outcome, retry } = useNearbySearch();
  const branches = useAppSelector((state) => state.branches.nearbyBranches);

  function content() {
    if (!outcome) return <Spinner />;
    if (outcome === "error") {
      return (
        <EmptyPage
          preset="error"
          onRetry={retry}
          secondaryButtonTx="scannerScreen.location"
          secondaryButtonOnPress={() => open("SelectLocation")}
        />
      );
    }
    if (outcome !== "nearbyBranches" || branches.length === 0) {
      return (
        <EmptyPage
          preset={outcome}
          buttonTx="scannerScreen.location"
          buttonOnPress={() => open("SelectLocation")}
        />
      );
    }
    const header = (
      <Heading tx="scannerScreen.nearbyBranchesListTitle" txOptions={{ qty: branches.length }} />
    );
    return <BranchList branches={branches} header={header} hasScrollButton={false} />;
  }

  return (
    <NVLHeaderWrapper
      secondary
      disableScroll
      styleChildren={pageStyles.fill}
      titleTx="scannerScreen.nearbyBranches"
      leftIcon="caretLeft"
      onLeftPress={goBack}
    >
      {content()}
    </NVLHeaderWrapper>
  );
}

/** Searches around the position that the app holds or else the phone's. */
function useNearbySearch() {
  const dispatch = useAppDispatch();
  const held = useAppSelector((state) => state.location.userLocation);
  const { getCurrentPosition } = useGeolocation();
  const [outcome, setOutcome] = useState<Outcome>();

  const search = useEffectEvent(async (): Promise<Outcome> => {
    const session = sessionNumber();
    const position = held ?? (await getCurrentPosition());
    if (!position || session !== sessionNumber()) return "branchesPermissionsRequired";
    dispatch(setUserLocation(position));
    return (await dispatch(getNearbyBranches(position))) ? "nearbyBranches" : "error";
  });
  useEffect(() => {
    if (!outcome) search().then(setOutcome);
  }, [outcome]);

  return { outcome, retry: () => setOutcome(undefined) };
}
