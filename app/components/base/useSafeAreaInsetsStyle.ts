import type { ViewStyle } from "react-native";
import { type EdgeInsets, useSafeAreaInsets } from "react-native-safe-area-context";

export type SafeAreaEdge = "top" | "bottom" | "left" | "right" | "start" | "end";

type Field = Extract<
  keyof ViewStyle,
  `padding${"Top" | "Bottom" | "Start" | "End"}` | `margin${"Top" | "Bottom" | "Start" | "End"}`
>;

const fields: Record<"padding" | "margin", Record<SafeAreaEdge, Field>> = {
  padding: {
    top: "paddingTop",
    bottom: "paddingBottom",
    left: "paddingStart",
    start: "paddingStart",
    right: "paddingEnd",
    end: "paddingEnd",
  },
  margin: {
    top: "marginTop",
    bottom: "marginBottom",
    left: "marginStart",
    start: "marginStart",
    right: "marginEnd",
    end: "marginEnd",
  },
};

const insetOf: Record<SafeAreaEdge, keyof EdgeInsets> = {
  top: "top",
  bottom: "bottom",
  left: "left",
  start: "left",
  right: "right",
  end: "right",
};

export function useSafeAreaInsetsStyle(
  edges: readonly SafeAreaEdge[] = [],
  property: "padding" | "margin" = "padding",
) {
  const insets = useSafeAreaInsets();
  const style: { [field in Field]?: number } = {};
  for (const edge of edges) style[fields[property][edge]] = insets[insetOf[edge]];
  return style;
}
