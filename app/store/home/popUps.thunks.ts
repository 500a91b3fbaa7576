import { InformativePopUpApi } from "@/services/home/InformativePopUpApi";
import { clearPopUp, setIsLoadingPopUp, setPopUpSuccess } from "@/store/home/popUps";
import type { AppThunk } from "@/store/store";
import { sessionNumber } from "@/utils/sessionNumber";

/** A failure counts as no pop-up: nobody is told about one they might have seen. */
export function getActivePopUP(isAuth = false): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const session = sessionNumber();
    dispatch(setIsLoadingPopUp(true));
    const result = await new InformativePopUpApi().getActivePopUP(isAuth);
    if (session !== sessionNumber() || isAuth !== getState().auth.isAuth) return;
    dispatch(result.kind === "ok" && result.data ? setPopUpSuccess(result.data) : clearPopUp());
  };
}
