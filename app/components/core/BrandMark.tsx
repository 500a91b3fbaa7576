import { StyleSheet, View } from "react-native";
import { Image } from "@/components/base/Image";
import { Screen } from "@/components/base/Screen";
import { useWelcome } from "@/components/core/useWelcome";
import { Spinner } from "@/components/kit/Spinner";

export function BrandMark({ isWaiting = false }: { isWaiting?: boolean }) {
  const { NVL } = useWelcome();
  return (
    <Screen safeAreaEdges={["top", "bottom"]} contentContainerStyle={styles.centred}>
      <View style={styles.box}>
        <Image source={NVL} contentFit="contain" alt="Norvale" style={styles.logo} />
        {isWaiting && <Spinner />}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  centred: { flex: 1, alignItems: "center", justifyContent: "center" },
  box: { width: 200, height: 70 },
  logo: { width: "100%", height: "100%" },
});
