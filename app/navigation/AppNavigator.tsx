import { DarkTheme, DefaultTheme, NavigationContainer } from "@react-navigation/native";
import type { ComponentProps } from "react";
import { useColorScheme } from "react-native";
import { Config } from "@/config/Config";
import { AppStack } from "@/navigation/AppStack";
import { useBackButtonHandler } from "@/navigation/useBackButtonHandler";
import { navigationRef } from "@/routes/ref";
import { useAppSelector } from "@/store/hooks";

type Props = Omit<ComponentProps<typeof NavigationContainer>, "children" | "linking" | "ref">;

const WITHOUT_USER = { index: 1, routes: [{ name: "SplashScreen" }, { name: "Welcome" }] };

/** No `linking`: `DeepLinkHandler` follows the links. */
export function AppNavigator({ initialState, ...props }: Props) {
  useBackButtonHandler((name) => Config.exitRoutes.includes(name));
  const isAuth = useAppSelector((state) => state.auth.isAuth);
  const theme = useColorScheme() === "dark" ? DarkTheme : DefaultTheme;
  return (
    <NavigationContainer
      ref={navigationRef}
      documentTitle={{ enabled: false }}
      theme={theme}
      navigationInChildEnabled
      initialState={initialState ?? (isAuth ? undefined : WITHOUT_USER)}
      {...props}
    >
      <AppStack />
    </NavigationContainer>
  );
}
