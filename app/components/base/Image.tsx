import { Image as CachedImage, type ImageProps } from "expo-image";

/** An image from the cache. Without `alt` it is decoration, which screen readers pass over. */
export function Image({ alt = "", source, ...others }: ImageProps) {
  return (
    <CachedImage
      // Browsers draw an outlined box for an empty address.
      source={source || undefined}
      // Otherwise browsers fetch it only after the layout, and the screen shows without it first.
      loading="eager"
      // A mouse would drag the picture instead of the carousel or sheet that holds it.
      draggable={false}
      aria-hidden={!alt}
      accessible={!!alt}
      accessibilityLabel={alt}
      {...others}
    />
  );
}

/** Fetches pictures that will be shown soon. One that fails is simply fetched again then. */
export function preloadImages(addresses: string[]) {
  if (addresses.length > 0) CachedImage.prefetch(addresses).catch(() => {});
}
