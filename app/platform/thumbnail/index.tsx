// biome-ignore lint/style/noRestrictedImports: this layer lies below the components
import { Image } from "expo-image";
import type { ThumbnailProps } from "@/platform/thumbnail/types";

export function Thumbnail({ address, size }: ThumbnailProps) {
  return (
    <Image
      source={address}
      recyclingKey={address}
      contentFit="contain"
      accessible={false}
      style={{ width: size, height: size }}
    />
  );
}
