import { Image as CachedImage, type ImageProps } from "expo-image";

/** An image from the cache. Without `alt` it is decoration, which screen readers pass over. */
export function Image({ alt = "", ...others }: ImageProps) {
  return (
    <CachedImage
      // Otherwise browsers fetch it only after the layout, and the screen shows without it first.
      loading="eager"
      aria-hidden={!alt}
      accessible={!!alt}
      accessibilityLabel={alt}
      {...others}
    />
  );
}
