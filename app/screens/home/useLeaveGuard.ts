import { useNavigation } from "@react-navigation/native";
import { useEffect } from "react";
import { backButton } from "@/platform/backButton";

const STEPS_BACK = ["GO_BACK", "POP", "POP_TO_TOP", "RESET"];

/**
 * Once no earlier tab is left, going back from the home closes the app on Android, whatever screens
 * lie below. An iPhone's swipe can't be prevented here, so `AppStack` turns the swipe off.
 */
export function useLeaveGuard() {
  const navigation = useNavigation();
  useEffect(
    () =>
      navigation.addListener("beforeRemove", (event) => {
        if (!navigation.isFocused() || !STEPS_BACK.includes(event.data.action.type)) return;
        event.preventDefault();
        backButton.closeApp();
      }),
    [navigation],
  );
}
