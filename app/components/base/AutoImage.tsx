import type { ImageProps, ImageStyle } from "expo-image";
import type { StyleProp } from "react-native";
import { Image } from "@/components/base/Image";
import { type AutoImageSource, useAutoImage } from "@/components/base/useAutoImage";

export type AutoImageProps = Omit<ImageProps, "source" | "style"> & {
  source: AutoImageSource;
  maxWidth?: number;
  maxHeight?: number;
  customStyle?: StyleProp<ImageStyle>;
};

export function AutoImage({ source, maxWidth, maxHeight, customStyle, ...others }: AutoImageProps) {
  const [width, height] = useAutoImage(source, [maxWidth, maxHeight]);
  return (
    <Image
      cachePolicy={typeof source === "number" ? undefined : source.cachePolicy}
      {...others}
      source={source}
      style={[{ width, height }, customStyle]}
    />
  );
}
