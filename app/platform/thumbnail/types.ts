import type { ImageSource } from "expo-image";

/** A square picture without a meaning of its own, for tiles that a list hands other pictures. */
export type ThumbnailProps = {
  source: string | ImageSource | number;
  size: number;
  onError?: () => void;
};
