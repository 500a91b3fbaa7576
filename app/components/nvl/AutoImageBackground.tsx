import type { ImageProps, ImageStyle } from "expo-image";
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Image } from "@/components/base/Image";

/** Phones keep the picture of a URL on disk, so a changed picture needs a new URL. */
export type BackgroundSource = string | number | { uri: string };

type Props = Omit<ImageProps, "source" | "style" | "children"> & {
  source: BackgroundSource;
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  customStyle?: StyleProp<ImageStyle>;
  imageStyle?: StyleProp<ImageStyle>;
};

export function AutoImageBackground({
  source,
  children,
  containerStyle,
  customStyle,
  imageStyle,
  ...others
}: Props) {
  return (
    <View style={containerStyle}>
      <Image
        priority={typeof source === "string" ? "high" : "normal"}
        cachePolicy="disk"
        {...others}
        source={source}
        style={[StyleSheet.absoluteFill, customStyle, imageStyle]}
      />
      {children}
    </View>
  );
}
