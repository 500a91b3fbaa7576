import { DarkTheme, DefaultTheme, NavigationContainer } from "@react-navigation/native";
import type { ComponentProps } from "react";
import { useColorScheme } from "react-native";
import { Config } from "@/config/Config";
import { AppStack } from "@/navigation/AppStack";
import { navigationRef } from "@/navigation/ref";
import { useBackButtonHandler } from "@/navigation/useBackButtonHandler";

type Props = Omit<ComponentProps<typeof NavigationContainer>, "children" | "linking" | "ref">;

/**
 * Knows no link configuration: links that open the app never choose a screen here, each kind has
 * its own handler, and in the browser the page keeps its address.
 */
export function AppNavigator(props: Props) {
  useBackButtonHandler((name) => Config.exitRoutes.includes(name));
  const theme = useColorScheme() === "dark" ? DarkTheme : DefaultTheme;
  return (
    <NavigationContainer
      ref={navigationRef}
      documentTitle={{ enabled: false }}
      theme={theme}
      navigationInChildEnabled
      {...props}
    >
      <AppStack />
    </NavigationContainer>
  );
}
