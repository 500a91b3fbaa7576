import { useIsFocused } from "@react-navigation/native";
import { useEffect } from "react";
import { BrandMark } from "@/components/core/BrandMark";
import type { AppNavigation } from "@/routes/params";
import { useIsDrawn } from "@/utils/useIsDrawn";

/** This screen stays open below the welcome screen. */
export function SplashScreen({ navigation }: { navigation: AppNavigation }) {
  const isFocused = useIsFocused();
  const isDrawn = useIsDrawn();

  useEffect(() => {
    // Opens the welcome screen again if an iPhone's swipe has led back here.
    if (isFocused) navigation.navigate("Welcome");
  }, [isFocused, navigation]);

  return isDrawn && <BrandMark />;
}
