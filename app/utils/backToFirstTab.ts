import { CommonActions } from "@react-navigation/native";
import type { AppNavigation } from "@/navigation/params";

/**
 * Opens the first tab, from a tab without a screen to go back to. The tabs' history is cleared:
 * otherwise going back from the first tab would lead here again.
 */
export function backToFirstTab({ dispatch }: Pick<AppNavigation, "dispatch">) {
  dispatch((state) => {
    const history = state.routes.slice(0, 1).map(({ key }) => ({ type: "route", key }));
    return CommonActions.reset({ ...state, index: 0, history });
  });
}
