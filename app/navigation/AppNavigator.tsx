import { DarkTheme, DefaultTheme, NavigationContainer } from "@react-navigation/native";
import type { ComponentProps } from "react";
import { useColorScheme } from "react-native";
import { Config } from "@/config/Config";
import { settings } from "@/config/settings";
import { AppStack } from "@/navigation/AppStack";
import { navigationRef } from "@/navigation/ref";
import { useBackButtonHandler } from "@/navigation/useBackButtonHandler";

type Props = Omit<ComponentProps<typeof NavigationContainer>, "children" | "linking" | "ref">;

/** Links open the app but never choose a screen here: each kind of link has its own handler. */
const linking = {
  prefixes: [
    `${settings.applicationId}://`,
    settings.appOrigin,
    settings.wwwOrigin,
    settings.bareOrigin,
  ],
  config: { screens: {} },
};

export function AppNavigator(props: Props) {
  useBackButtonHandler((name) => Config.exitRoutes.includes(name));
  const theme = useColorScheme() === "dark" ? DarkTheme : DefaultTheme;
  return (
    <NavigationContainer
      ref={navigationRef}
      linking={linking}
      theme={theme}
      navigationInChildEnabled
      {...props}
    >
      <AppStack />
    </NavigationContainer>
  );
}
