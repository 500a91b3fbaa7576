import { CommonActions } from "@react-navigation/native";
import type { AppNavigation } from "@/navigation/params";

/**
 * Opens the first tab and clears the tabs' history. Otherwise going back from the first tab would
 * lead to the tab that was just left.
 */
export function backToFirstTab({ dispatch }: Pick<AppNavigation, "dispatch">) {
  dispatch((state) => {
    const history = state.routes.slice(0, 1).map(({ key }) => ({ type: "route", key }));
    return CommonActions.reset({ ...state, index: 0, history });
  });
}
