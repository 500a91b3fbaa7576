import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Image } from "@/components/base/Image";
import { Screen } from "@/components/base/Screen";
import { useWelcome } from "@/components/core/useWelcome";
import type { AppNavigation } from "@/navigation/params";
import { links } from "@/platform/links";
import { followLaunchLink, followLink, restoreUser } from "@/store/core/startUp.thunks";
import { useAppDispatch } from "@/store/hooks";

/** Decides where a start leads. Without a user it stays under the welcome screen and minds the links. */
export function SplashScreen({ navigation }: { navigation: AppNavigation }) {
  const { NVL } = useWelcome();
  const dispatch = useAppDispatch();
  const [hasNoUser, setHasNoUser] = useState(false);

  const isFocused = useIsFocused();

  const start = useEffectEvent(async () => {
    const isRestored = await dispatch(restoreUser());
    await dispatch(followLaunchLink());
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

  return (
    <Screen preset="auto" safeAreaEdges={["top", "bottom"]} contentContainerStyle={styles.centred}>
      <View style={styles.box}>
        <Image source={NVL} contentFit="contain" alt="Norvale" style={styles.logo} />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  centred: { flexGrow: 1, alignItems: "center", justifyContent: "center" },
  box: { width: 200, height: 70 },
  logo: { width: "100%", height: "100%" },
});
