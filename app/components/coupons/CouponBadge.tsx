import { StyleSheet, View } from "react-native";
import { Image } from "@/components/base/Image";
import { spacing } from "@/theme/spacing";

type Props = { imageUrl: string; name?: string; opacity?: number };

export function CouponBadge({ imageUrl, name, opacity = 1 }: Props) {
  return (
    <View style={[styles.corner, { opacity }]}>
      <Image source={imageUrl} alt={name} contentFit="contain" style={styles.picture} />
    </View>
  );
}

const styles = StyleSheet.create({
  corner: {
    position: "absolute",
    top: 0,
    right: 0,
    zIndex: 1,
    width: spacing.massive,
    height: spacing.massive,
    padding: spacing.extraSmall,
    pointerEvents: "none",
  },
  picture: { flex: 1 },
});
