import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useState } from "react";
import { BrandMark } from "@/components/core/BrandMark";
import type { AppNavigation } from "@/navigation/params";
import { links } from "@/platform/links";
import { followLaunchValidationLink, followLink, restoreUser } from "@/store/core/startUp.thunks";
import { useAppDispatch } from "@/store/hooks";

/** Decides where a start leads. Without a user it stays under the welcome screen and minds the links. */
export function SplashScreen({ navigation }: { navigation: AppNavigation }) {
  const dispatch = useAppDispatch();
  const [hasNoUser, setHasNoUser] = useState(false);

  const isFocused = useIsFocused();

  const start = useEffectEvent(async () => {
    const isRestored = await dispatch(restoreUser());
    await dispatch(followLaunchValidationLink());
    setHasNoUser(!isRestored);
  });

  useEffect(() => {
    start();
  }, []);

  useEffect(() => {
    if (hasNoUser) return links.onLink((url) => dispatch(followLink(url)));
  }, [hasNoUser, dispatch]);

  useEffect(() => {
    // Also after an iPhone's swipe back from there.
    if (hasNoUser && isFocused) navigation.navigate("Welcome");
  }, [hasNoUser, isFocused, navigation]);

  return <BrandMark />;
}
