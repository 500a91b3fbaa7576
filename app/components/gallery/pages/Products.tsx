import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Text } from "@/components/base/Text";
import { AddToCartBar } from "@/components/catalog/AddToCartBar";
import { AddToCartButton, type AddToCartProps } from "@/components/catalog/AddToCartButton";
import { FavoriteNotices, useFavoriteNotices } from "@/components/catalog/FavoriteNotices";
import { NVLPromoTag } from "@/components/catalog/NVLPromoTag";
import { PDPBasicInfo } from "@/components/catalog/PDPBasicInfo";
import { ProductHeart } from "@/components/catalog/ProductHeart";
import { ProductPrice } from "@/components/catalog/ProductPrice";
import { ProductSearch } from "@/components/catalog/ProductSearch";
import type { PriceInfo } from "@/store/catalog/prices";
import { useAppDispatch } from "@/store/hooks";
import { loadEcommerceLoginFromStorage } from "@/store/session/ecommerceLogin.thunks";
import { spacing } from "@/theme/spacing";

const prices: PriceInfo[] = [
  { priceType: "regular", price: 1234.5, originalPrice: 2000, caption: "" },
  { priceType: "miNorvale", price: 999, originalPrice: 1299, caption: "" },
  { priceType: "PROMO", price: 9_999_999.99, originalPrice: 12_000_000, caption: "-2do al 70%" },
  { priceType: "COMBINABLE", price: 9000, caption: "Hasta 6 CSI de $1.500,00" },
];

export function Products() {
  const [searches, setSearches] = useState(0);
  const { notice, ...told } = useFavoriteNotices();
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(loadEcommerceLoginFromStorage());
  }, [dispatch]);
  return (
    <>
      <ProductSearch hasBackButton onInputFocus={() => setSearches(searches + 1)} />
      <Text text={`Búsquedas: ${searches}`} />
      <View style={styles.wide}>
        <PDPBasicInfo
          brandName="Casanube"
          productName="Juego de sábanas de algodón peinado de dos plazas y media"
          sellerType="Externo"
          sellerData={{ sellerName: "Casanube Hogar", productClusterId: "1" }}
          ratingAverage={3.5}
          ratingCount={12}
          isMyNorvale
        />
      </View>
      <View>
        <NVLPromoTag type="credit" text="15% CON TARJETA NORVALE" />
        <NVLPromoTag type="prepaid" text="10% CON TARJETA PREPAGA NORVALE TODOS LOS MIÉRCOLES" />
      </View>
      <View style={styles.row}>
        <ProductHeart productId="0" sku="0" productName="Sábanas" source="pdp" {...told} />
        <Text text="La tienda no conoce este producto." size="xs" />
      </View>
      <Sample productName="Yogur" minQuantity={3} maxQuantity={5} />
      <Sample productName="Queso" measurementUnit="kg" unitMultiplier={0.25} />
      <Sample productName="Remera" disabled />
      {prices.map((info) => (
        <View key={info.priceType}>
          <ProductPrice {...info} />
          <View style={styles.wide}>
            <AddToCartBar priceInfo={info} />
          </View>
        </View>
      ))}
      <FavoriteNotices {...notice} />
    </>
  );
}

function Sample(props: AddToCartProps) {
  const [quantity, setQuantity] = useState(0);
  return (
    <AddToCartButton
      {...props}
      quantity={quantity}
      onAdd={() => setQuantity(props.minQuantity ?? 1)}
      onUpdateQuantity={setQuantity}
      onRemoveFromCart={() => setQuantity(0)}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: spacing.extraSmall },
  wide: { marginHorizontal: -spacing.medium },
});
