import type { ImageSource } from "expo-image";
import type { ComponentType } from "react";
import type { ImageStyle } from "react-native";
import { colors } from "@/theme/colors";

type LineIcon = ComponentType<{
  "aria-hidden": true;
  size: number;
  color: string;
  fill: string;
  strokeWidth: number;
  style: ImageStyle;
}>;

type LoadLine = () => { default: LineIcon };
type LoadPicture = () => ImageSource | number;

/**
 * `load` runs when the icon is drawn, so that unused icons cost nothing at the start. `size` and
 * `color` are defaults.
 */
export type IconImage =
  | { kind: "line"; load: LoadLine; size: number; color: string; isFilled: boolean }
  | { kind: "picture"; load: LoadPicture; size: number };

export function line(load: LoadLine, color = colors.palette.grey900): IconImage {
  return { kind: "line", load, size: 24, color, isFilled: false };
}

export function filled(load: LoadLine, color = colors.palette.grey900): IconImage {
  return { kind: "line", load, size: 24, color, isFilled: true };
}

export function picture(load: LoadPicture, size = 32): IconImage {
  return { kind: "picture", load, size };
}
