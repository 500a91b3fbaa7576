import type { ThumbnailProps } from "@/platform/thumbnail/types";

const FIT = { objectFit: "contain", flexShrink: 0 } as const;

/** A plain `<img>`: in browsers, expo-image would render several times for each new address. */
export function Thumbnail({ source, size, onError }: ThumbnailProps) {
  const address = typeof source === "object" ? source.uri : String(source);
  return (
    <img
      key={address}
      src={address}
      alt=""
      decoding="async"
      width={size}
      height={size}
      style={FIT}
      onError={({ currentTarget }) => {
        // Chromium draws a frame around a picture that failed to load.
        currentTarget.style.visibility = "hidden";
        onError?.();
      }}
    />
  );
}
