import { RootStack } from "@/navigation/RootStack";
import { returnToOpenRoute } from "@/navigation/returnToOpenRoute";
import { signedInRoutes } from "@/navigation/signedInRoutes";
import { signedOutRoutes } from "@/navigation/signedOutRoutes";
import { useAppSelector } from "@/store/hooks";

/** Signing in or out leaves no screen of the other route set behind. */
export function AppStack() {
  const { isAuth, isLoggingOut } = useAppSelector((state) => state.auth);
  const first = isAuth ? "Home" : isLoggingOut ? "Login" : "SplashScreen";
  return (
    <RootStack.Navigator
      // A navigator keeps the first route that it was created with.
      key={String(isAuth)}
      initialRouteName={first}
      screenOptions={{ headerShown: false }}
      UNSTABLE_router={returnToOpenRoute}
    >
      {isAuth ? signedInRoutes : signedOutRoutes}
    </RootStack.Navigator>
  );
}
