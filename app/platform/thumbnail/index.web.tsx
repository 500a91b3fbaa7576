import type { ThumbnailProps } from "@/platform/thumbnail/types";

const FIT = { objectFit: "contain" } as const;

/** The bare element: in a browser expo-image draws three times for each new address. */
export function Thumbnail({ address, size }: ThumbnailProps) {
  return (
    <img
      key={address}
      src={address}
      alt=""
      decoding="async"
      width={size}
      height={size}
      style={FIT}
    />
  );
}
