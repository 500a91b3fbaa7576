import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import type { Picture } from "@/components/cart/types";
import { Thumbnail } from "@/platform/thumbnail";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

export function LinePicture({ image, size }: { image: Picture; size: number }) {
  const [broken, setBroken] = useState<Picture>();
  if (image && image !== broken) {
    return <Thumbnail source={image} size={size} onError={() => setBroken(image)} />;
  }
  return (
    <View style={[{ width: size, height: size }, styles.missing]}>
      <Icon icon="stock" size={size / 2.5} color={colors.palette.grey400} />
    </View>
  );
}

const styles = StyleSheet.create({
  missing: {
    alignItems: "center",
    justifyContent: "center",
    borderRadius: spacing.extraSmall,
    backgroundColor: colors.palette.grey100,
  },
});
