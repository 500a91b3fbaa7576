import type { ImageSource } from "expo-image";
import type { LucideIcon } from "lucide-react-native";
import { colors } from "@/theme/colors";

/** Each image is loaded when it is first drawn. `size` and `color` are its own, unless told otherwise. */
export type IconImage =
  | {
      kind: "line";
      load: () => { default: LucideIcon };
      size: number;
      color: string;
      isFilled: boolean;
    }
  | { kind: "picture"; load: () => ImageSource | number; size: number };

type LoadLine = () => { default: LucideIcon };

export function line(load: LoadLine, color = colors.palette.grey900): IconImage {
  return { kind: "line", load, size: 24, color, isFilled: false };
}

export function filled(load: LoadLine, color = colors.palette.grey900): IconImage {
  return { kind: "line", load, size: 24, color, isFilled: true };
}

export function picture(load: () => ImageSource | number, size = 32): IconImage {
  return { kind: "picture", load, size };
}
