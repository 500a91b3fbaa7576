import { Events } from "@/config/constants/Events";
import type { Branch } from "@/services/branches/types";
import { setFavoriteBranch } from "@/store/branches/branches.thunks";
import { useAppDispatch } from "@/store/hooks";
import { analyticsEvent } from "@/utils/analytics";

/** The stars of every branch list. */
export function useFavoriteBranch() {
  const dispatch = useAppDispatch();
  return {
    handleFavoritePress({ number, favorite }: Branch) {
      analyticsEvent(Events.FAVORITE_BRANCH_FAV);
      dispatch(setFavoriteBranch(number, !favorite));
    },
  };
}
