import { useBackToTab } from "@/screens/account/useBackToTab";
import { useBackAction } from "@/utils/useBackAction";

/** Leaving the feedback always ends on the menu. */
export function useFeedbackNavigation() {
  const backAction = useBackToTab("MenuNav");
  useBackAction(backAction);
  return { backAction };
}
