import { HeaderHeightContext } from "@react-navigation/elements";
import { type ReactNode, useContext } from "react";
import { StyleSheet, View } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { colors } from "@/theme/colors";

export const Edge = { Top: "top", Left: "left", Right: "right", Bottom: "bottom" } as const;

type Edge = (typeof Edge)[keyof typeof Edge];

type Choice = { disableVertical?: boolean; bottomOnly?: boolean };

export type SafeAreaProps = Choice & { color?: string; children?: ReactNode };

const { Top, Left, Right, Bottom } = Edge;

/** Without a header height the box does not stand in a screen of a navigator. */
export function safeAreaEdges(
  headerHeight: number | undefined,
  { disableVertical, bottomOnly }: Choice,
): Edge[] {
  if (headerHeight === undefined) return [Top, Left, Right, Bottom];
  if (disableVertical) return [Left, Right];
  if (bottomOnly) return [Bottom];
  if (headerHeight === 0) return [Top, Left, Right, Bottom];
  return [Left, Right, Bottom];
}

/** Keeps its content clear of the phone's notch, bars and rounded corners. */
export function SafeArea({
  color = colors.palette.neutral100,
  children,
  ...choice
}: SafeAreaProps) {
  const headerHeight = useContext(HeaderHeightContext);
  return (
    <SafeAreaView
      edges={safeAreaEdges(headerHeight, choice)}
      style={[styles.fill, { backgroundColor: color }]}
    >
      <View style={styles.fill}>{children}</View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
