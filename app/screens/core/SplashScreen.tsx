import { useIsFocused } from "@react-navigation/native";
import { useEffect } from "react";
import { BrandMark } from "@/components/core/BrandMark";
import type { AppNavigation } from "@/navigation/params";
import { links } from "@/platform/links";
import { followLink } from "@/store/core/startUp.thunks";
import { useAppDispatch } from "@/store/hooks";
import { useIsDrawn } from "@/utils/useIsDrawn";

/** The first screen when nobody is signed in: it stays under the welcome screen and minds the links. */
export function SplashScreen({ navigation }: { navigation: AppNavigation }) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isDrawn = useIsDrawn();

  useEffect(() => links.onLink((url) => dispatch(followLink(url))), [dispatch]);

  useEffect(() => {
    // Also after an iPhone's swipe back from there.
    if (isFocused) navigation.navigate("Welcome");
  }, [isFocused, navigation]);

  return isDrawn && <BrandMark />;
}
