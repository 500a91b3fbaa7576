import { type ImageStyle, type StyleProp, StyleSheet } from "react-native";
import { Image } from "@/components/base/Image";
import type { IconImage } from "@/components/base/iconImages";
import { Thumbnail } from "@/platform/thumbnail";

type Props = { image: IconImage; color?: string; size?: number; style: StyleProp<ImageStyle> };

export function IconDrawing({ image, color, size: wantedSize, style }: Props) {
  const size = wantedSize ?? image.size;
  const { tintColor, ...look } = StyleSheet.flatten([{ width: size, height: size }, style]);
  const tint = typeof tintColor === "string" ? tintColor : color;
  if (image.kind === "picture") {
    if (!tint && !style) return <Thumbnail source={image.load()} size={size} />;
    return (
      <Image
        source={image.load()}
        contentFit="contain"
        tintColor={tint || undefined}
        style={look}
      />
    );
  }
  const Line = image.load().default;
  const points = typeof look.width === "number" ? look.width : size;
  const ink = tint || image.color;
  return (
    <Line
      aria-hidden
      size={points}
      color={ink}
      fill={image.isFilled ? ink : "none"}
      strokeWidth={strokeWidth(points)}
      style={look}
    />
  );
}

/**
 * Returns the width in units of the icon, which is 24 units wide. The limits keep the lines of
 * small icons visible, and those of large icons thin.
 */
function strokeWidth(size: number) {
  const points = Math.min(Math.max(size / 12, 1.4), 2.6);
  return (points * 24) / size;
}
