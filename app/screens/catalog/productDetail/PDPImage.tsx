import { StyleSheet, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import { ProductHeart } from "@/components/catalog/ProductHeart";
import { shareSheet } from "@/platform/share";
import { ImageGallery } from "@/screens/catalog/productDetail/ImageGallery";
import type { Sku } from "@/services/catalog/types";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const { blue100 } = colors.palette;

type Props = {
  link: string;
  items: Sku[];
  selectedItem: Sku | null;
  productId: string;
  productName: string;
  price?: number;
  isFavoriteFromApi: boolean;
  onFavoriteError: () => void;
  onFavoriteSuccess: () => void;
};

export function PDPImage({ link, items, selectedItem, ...product }: Props) {
  const shown = selectedItem?.images.length ? selectedItem : items[0];
  const images = shown?.images.map(({ imageUrl }) => imageUrl) ?? [];

  function share() {
    shareSheet.share({ message: link }).catch((error) => console.error("Nothing shared:", error));
  }

  return (
    <View style={styles.block}>
      <ImageGallery key={images.join()} images={images} />
      <View style={styles.buttons}>
        <ProductHeart
          productId={product.productId}
          productName={product.productName}
          sku={selectedItem?.itemId}
          price={product.price}
          source="pdp"
          initialFavorite={product.isFavoriteFromApi}
          onError={product.onFavoriteError}
          onSuccess={product.onFavoriteSuccess}
        />
        {!!link && (
          <Icon
            icon="share"
            color={blue100}
            accessibilityLabel={translate("pdp.share")}
            hitSlop={spacing.micro}
            onPress={share}
            containerStyle={styles.share}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Together with the page's gap below, the pictures take 240 points.
  block: { height: 240 - spacing.medium },
  buttons: {
    position: "absolute",
    top: spacing.extraSmall,
    right: spacing.medium,
    gap: spacing.extraSmall,
  },
  share: {
    width: spacing.semiHuge,
    height: spacing.semiHuge,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderColor: blue100,
    borderRadius: spacing.tiny,
    backgroundColor: colors.background,
  },
});
