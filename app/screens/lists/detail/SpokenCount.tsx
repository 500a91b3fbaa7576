import { useSpoken } from "@/components/base/useSpoken";
import { useShopListProducts } from "@/screens/lists/detail/useShopListProducts";
import { translate } from "@/texts/translate";

/**
 * Screen readers say the count when an item is added, ticked or removed. `StatusBar` would also
 * repeat the count each time the members are read again, because the bar unmounts meanwhile.
 */
export function SpokenCount() {
  const { pendingItems, totalItems } = useShopListProducts();
  useSpoken(translate("shopListScreen.pending", { pendingItems, totalItems }));
  return null;
}
