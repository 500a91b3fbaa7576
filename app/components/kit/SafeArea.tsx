import { HeaderHeightContext } from "@react-navigation/elements";
import { type ReactNode, useContext } from "react";
import { StyleSheet, View } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { Edge, type SafeAreaChoice, safeAreaEdges } from "@/components/kit/safeAreaEdges";
import { useAreBarsCovered } from "@/components/kit/useBottomBars";
import { colors } from "@/theme/colors";

export type SafeAreaProps = SafeAreaChoice & { color?: string; children?: ReactNode };

/** Under a header, the top edge is left out: the header keeps that room already. */
export function SafeArea({
  color = colors.palette.neutral100,
  children,
  ...choice
}: SafeAreaProps) {
  const headerHeight = useContext(HeaderHeightContext);
  const areBarsCovered = useAreBarsCovered();
  const edges = safeAreaEdges(headerHeight, choice);
  return (
    <SafeAreaView
      edges={areBarsCovered ? edges.filter((edge) => edge !== Edge.Bottom) : edges}
      style={[styles.fill, { backgroundColor: color }]}
    >
      <View style={styles.fill}>{children}</View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
