// biome-ignore lint/style/noRestrictedImports: this layer lies below the components
import { Image } from "expo-image";
import type { ThumbnailProps } from "@/platform/thumbnail/types";

export function Thumbnail({ source, size, onError }: ThumbnailProps) {
  return (
    <Image
      source={source}
      recyclingKey={typeof source === "string" ? source : undefined}
      contentFit="contain"
      accessible={false}
      onError={onError}
      style={{ width: size, height: size }}
    />
  );
}
