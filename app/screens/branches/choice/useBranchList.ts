import { Events } from "@/config/constants/Events";
import { useWays } from "@/screens/branches/useWays";
import type { Branch } from "@/services/branches/types";
import { setSelectBranch } from "@/store/branches/branches";
import { selectBranch, setFavoriteBranch } from "@/store/branches/branches.thunks";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { analyticsEvent } from "@/utils/analytics";

/** What can be done with a branch in any list. */
export function useBranchList() {
  const dispatch = useAppDispatch();
  const { open } = useWays();
  const isAuth = useAppSelector((state) => state.auth.isAuth);
  const lastSeeks = useAppSelector((state) => state.branches.lastSeeks);

  function handleSelectBranch(branch: Branch) {
    if (branch.type === "Magno") analyticsEvent(Events.SCANNER_MAGNO_BRANCH_LIST);
    dispatch(setSelectBranch(branch));
    const isListed = lastSeeks.some((seek) => seek.branch.id === branch.id);
    if (isAuth && !isListed) dispatch(selectBranch(branch.number));
    open("CameraScanner");
  }

  function handleFavoritePress({ number, favorite }: Branch) {
    analyticsEvent(Events.FAVORITE_BRANCH_FAV);
    dispatch(setFavoriteBranch(number, !favorite));
  }

  return { handleSelectBranch, handleFavoritePress };
}
