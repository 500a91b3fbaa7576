import { StyleSheet, View } from "react-native";
import { Image } from "@/components/base/Image";
import { Text } from "@/components/base/Text";
import { NVLButton } from "@/components/nvl/NVLButton";
import { rankingTitle } from "@/screens/benefits/favorite/favoriteTexts";
import { shared } from "@/screens/benefits/sharedStyles";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { horizontalScale } from "@/theme/scale";
import { spacing } from "@/theme/spacing";

/** A narrower card would cut the titles. */
export const RANKING_CARD = { width: Math.max(horizontalScale(250), 250), height: 150 };

type Props = {
  order: number;
  subcategoryTitle: string;
  categoryTitle: string;
  url: string;
  productIcon: string;
  onPress: () => void;
};

export function CustomFavoriteCarousel({
  order,
  subcategoryTitle,
  categoryTitle,
  url,
  productIcon,
  onPress,
}: Props) {
  const { text, fontSize } = rankingTitle(subcategoryTitle);
  return (
    <View style={[shared.card, styles.card]}>
      <View style={styles.band}>
        <Image source={url} priority="high" style={styles.ground} />
        <Text text={String(order)} weight="bold" style={[shared.white, styles.order]} />
        <Text
          text={text}
          weight="bold"
          numberOfLines={2}
          style={[shared.white, shared.fill, { fontSize, lineHeight: fontSize + 3 }]}
        />
        <Image source={productIcon} priority="high" contentFit="contain" style={styles.product} />
      </View>
      <View style={[shared.row, styles.foot]}>
        {categoryTitle !== "" && (
          <Text text={categoryTitle} size="xxs" numberOfLines={2} style={styles.category} />
        )}
        <NVLButton
          tx="monthFav.choose2"
          accessibilityLabel={translate("monthFav.chooseNamed", { name: subcategoryTitle })}
          hitSlop={spacing.extraSmall}
          onPress={onPress}
          style={styles.button}
          textStyle={styles.buttonText}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: RANKING_CARD.width, minHeight: RANKING_CARD.height, borderRadius: 15 },
  band: {
    height: 90,
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.tiny,
    paddingHorizontal: spacing.extraSmall,
    overflow: "hidden",
    borderTopLeftRadius: 14,
    borderTopRightRadius: 14,
    backgroundColor: colors.palette.blue100,
  },
  /** Wider than the card, so that the emblem in the picture's right half is cut off. */
  ground: { position: "absolute", top: 0, bottom: 0, left: 0, width: "220%" },
  order: { fontSize: 75, lineHeight: 86 },
  product: { width: 70, height: 75 },
  foot: { flexGrow: 1, paddingVertical: spacing.tiny, paddingHorizontal: spacing.small },
  category: {
    flexShrink: 1,
    overflow: "hidden",
    paddingVertical: spacing.tiny,
    paddingHorizontal: spacing.small,
    borderRadius: 16,
    color: colors.palette.blue200,
    backgroundColor: colors.palette.lightBlue300,
  },
  button: {
    width: "auto",
    height: 32,
    marginLeft: "auto",
    paddingHorizontal: spacing.mediumLarge,
    borderRadius: 16,
  },
  buttonText: { fontSize: 12 },
});
