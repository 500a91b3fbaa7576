import { useState } from "react";
import { Events } from "@/config/constants/Events";
import { searchBranches } from "@/store/branches/branches.thunks";
import { useAppDispatch } from "@/store/hooks";
import { analyticsEventParams } from "@/utils/analytics";
import { useLoading } from "@/utils/useLoading";

export function useSearchBranches() {
  const dispatch = useAppDispatch();
  const [searchTerm, setSearchTerm] = useState("");
  const [searched, setSearched] = useState(false);
  const { isLoading, track } = useLoading();
  const [pressedType, setPressedType] = useState<string | null>(null);

  function search(type?: string) {
    const address = searchTerm.trim();
    if (!address) return;
    setSearched(true);
    setPressedType(type ?? null);
    track(dispatch(searchBranches(address, type)));
  }

  function onPressBranchType(type: string) {
    analyticsEventParams(Events.FILTER_SCANNER, { filter_type: type });
    search(type === pressedType ? undefined : type);
  }

  return {
    searchTerm,
    setSearchTerm,
    searched,
    isSearching: isLoading,
    pressedType,
    searchBranch: () => search(),
    repeat: () => search(pressedType ?? undefined),
    onPressBranchType,
  };
}
