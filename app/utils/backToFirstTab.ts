import { CommonActions } from "@react-navigation/native";
import type { AppNavigation } from "@/navigation/params";

/**
 * The way back from a tab that nothing lies behind. The tabs' history begins anew: with this tab in
 * it, the way back from the first one would lead here again, for ever.
 */
export function backToFirstTab({ dispatch }: Pick<AppNavigation, "dispatch">) {
  dispatch((state) => {
    const history = state.routes.slice(0, 1).map(({ key }) => ({ type: "route", key }));
    return CommonActions.reset({ ...state, index: 0, history });
  });
}
