import { navigate } from "@/navigation/ref";
import { useAppSelector } from "@/store/hooks";

/** A back action that ends on this tab of the stores, for customers and guests. */
export function useBackToTab(screen: "FooterHome" | "MenuNav") {
  const isAuth = useAppSelector((state) => state.auth.isAuth);
  return () => {
    navigate(isAuth ? "Home" : "HomeGuest", { screen });
  };
}
