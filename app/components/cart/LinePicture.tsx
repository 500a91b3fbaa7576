import { StyleSheet, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Image } from "@/components/base/Image";
import type { Picture } from "@/components/cart/types";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

/** A product's picture, drawn whole in a square that is there with or without it. */
export function LinePicture({ image, size }: { image: Picture; size: number }) {
  const square = { width: size, height: size };
  if (!image) {
    return (
      <View style={[square, styles.missing]}>
        <Icon icon="stock" size={size / 2.5} color={colors.palette.grey400} />
      </View>
    );
  }
  const address = typeof image === "string" ? image : undefined;
  return <Image source={image} recyclingKey={address} contentFit="contain" style={square} />;
}

const styles = StyleSheet.create({
  missing: {
    alignItems: "center",
    justifyContent: "center",
    borderRadius: spacing.extraSmall,
    backgroundColor: colors.palette.grey100,
  },
});
