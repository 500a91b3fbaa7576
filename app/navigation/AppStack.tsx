import { RootStack } from "@/navigation/RootStack";
import { returnToOpenRoute } from "@/navigation/returnToOpenRoute";
import { signedInRoutes } from "@/navigation/signedInRoutes";
import { signedOutRoutes } from "@/navigation/signedOutRoutes";
import { useAppSelector } from "@/store/hooks";

/** The two route sets share no name, so signing in or out leaves no screen of the other behind. */
export function AppStack() {
  const { isAuth, isLoggingOut } = useAppSelector((state) => state.auth);
  const first = isAuth ? "Home" : isLoggingOut ? "Login" : "SplashScreen";
  return (
    <RootStack.Navigator
      initialRouteName={first}
      screenOptions={{ headerShown: false }}
      UNSTABLE_router={returnToOpenRoute}
    >
      {isAuth ? signedInRoutes : signedOutRoutes}
    </RootStack.Navigator>
  );
}
