import { InformativePopUpApi } from "@/services/home/InformativePopUpApi";
import { mayHaveHappened } from "@/services/http/problems";
import { clearPopUp, setIsLoadingPopUp, setPopUpError, setPopUpSuccess } from "@/store/home/popUps";
import type { AppThunk } from "@/store/store";
import { watchSession } from "@/utils/watchSession";

const NOT_FOUND = "Failed to fetch active pop-up";
const UNANSWERED = "An error occurred while fetching active pop-up";

export function getActivePopUP(isAuth = false): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const hasLeft = watchSession();
    dispatch(setIsLoadingPopUp(true));
    const result = await new InformativePopUpApi().getActivePopUP(isAuth);
    if (hasLeft() || isAuth !== getState().auth.isAuth) return;
    if (result.kind === "ok" && result.data) {
      dispatch(setPopUpSuccess(result.data));
    } else {
      dispatch(clearPopUp());
      dispatch(setPopUpError(mayHaveHappened(result) ? UNANSWERED : NOT_FOUND));
    }
    dispatch(setIsLoadingPopUp(false));
  };
}
