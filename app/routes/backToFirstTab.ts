import { CommonActions } from "@react-navigation/native";
import type { AppNavigation } from "@/routes/params";

/**
 * Clears the tabs' history, because going back would otherwise lead to the tab that was just left.
 */
export function backToFirstTab({ dispatch }: Pick<AppNavigation, "dispatch">) {
  dispatch((state) => {
    const history = state.routes.slice(0, 1).map(({ key }) => ({ type: "route", key }));
    return CommonActions.reset({ ...state, index: 0, history });
  });
}
