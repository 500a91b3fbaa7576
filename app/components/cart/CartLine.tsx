import { StyleSheet, TouchableOpacity, View } from "react-native";
import { CartProductCard } from "@/components/cart/CartProductCard";
import { ProductDeletedBanner } from "@/components/cart/ProductDeletedBanner";
import { SwipeableCartProductCard } from "@/components/cart/SwipeableCartProductCard";
import type { CartRow, DeletedEntry } from "@/components/cart/types";
import { Spinner } from "@/components/kit/Spinner";
import { colors } from "@/theme/colors";

export type CartLineProps = {
  row: CartRow;
  isContainer?: boolean;
  deleted?: DeletedEntry;
  isDeleting?: boolean;
  phase?: number;
  onUndoDelete?: (itemId: string) => void;
  onCloseDeleteBanner?: (itemId: string) => void;
};

export function isContainerCategory(name: string): boolean {
  return name.toLowerCase().includes("envase");
}

/** One line of a category group in whichever state it is; a list may recycle it. */
export function CartLine({ row, isContainer, deleted, isDeleting, phase, ...on }: CartLineProps) {
  if (deleted) {
    return (
      <View>
        <ProductDeletedBanner
          productName={deleted.productName}
          productImage={deleted.productImage}
          onUndo={() => on.onUndoDelete?.(deleted.itemId)}
          onClose={() => on.onCloseDeleteBanner?.(deleted.itemId)}
        />
        {isDeleting && (
          <View style={styles.veil}>
            <Spinner inline />
          </View>
        )}
      </View>
    );
  }
  if (!isContainer) {
    return <SwipeableCartProductCard {...row} phase={phase} onDelete={row.onRemoveFromCart} />;
  }
  const card = <CartProductCard {...row} isContainer />;
  if (!row.onPress) return card;
  return (
    <TouchableOpacity accessibilityRole="button" activeOpacity={0.7} onPress={row.onPress}>
      {card}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    opacity: 0.8,
    backgroundColor: colors.palette.neutral100,
  },
});
