import { FavoriteToggle } from "@/components/catalog/FavoriteToggle";
import { useFavorite } from "@/components/catalog/useFavorite";

export function ProductHeart(product: Parameters<typeof useFavorite>[0]) {
  const { favorite, toggleFavorite, isProcessing, isWaiting } = useFavorite(product);
  return (
    <FavoriteToggle
      isFavorite={favorite}
      isProcessing={isProcessing}
      isWaiting={isWaiting}
      onPress={toggleFavorite}
      productName={product.productName}
    />
  );
}
