import type { ImageSource } from "expo-image";

/** A square picture that screen readers skip. */
export type ThumbnailProps = {
  source: string | ImageSource | number;
  size: number;
  onError?: () => void;
};
