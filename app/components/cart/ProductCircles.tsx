import { StyleSheet, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Image } from "@/components/base/Image";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const PLACES = [0, 1, 2];

type Props = { productCount: number; productImages: string[] };

export function ProductCircles({ productCount, productImages }: Props) {
  return (
    <View aria-hidden style={styles.row}>
      {PLACES.slice(0, productCount).map((place) => (
        <View key={place} style={[styles.circle, place > 0 && styles.overlapping]}>
          {productCount > PLACES.length && place === PLACES.length - 1 ? (
            <Icon icon="plus" size={spacing.medium} />
          ) : (
            <Image source={productImages[place]} contentFit="cover" style={styles.picture} />
          )}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row" },
  circle: {
    width: spacing.semiHuge,
    height: spacing.semiHuge,
    alignItems: "center",
    justifyContent: "center",
    overflow: "hidden",
    borderWidth: 1,
    borderColor: colors.palette.grey300,
    borderRadius: spacing.mediumLarge,
    backgroundColor: colors.background,
  },
  overlapping: { marginStart: -spacing.extraSmall },
  picture: { width: "100%", height: "100%" },
});
