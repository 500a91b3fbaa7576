import { navigate } from "@/routes/ref";
import { useAppSelector } from "@/store/hooks";
import { useBackAction } from "@/utils/useBackAction";

export function useFeedbackNavigation() {
  const isAuth = useAppSelector((state) => state.auth.isAuth);
  const backAction = () => navigate(isAuth ? "Home" : "HomeGuest", { screen: "MenuNav" });
  useBackAction(backAction);
  return { backAction };
}
