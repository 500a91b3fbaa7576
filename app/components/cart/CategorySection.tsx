import { useState } from "react";
import { View } from "react-native";
import { CartLine, type CartLineProps, isContainerCategory } from "@/components/cart/CartLine";
import { CategoryHeader } from "@/components/cart/CategoryHeader";
import type { CartRow, DeletedEntry } from "@/components/cart/types";

type Props = Pick<CartLineProps, "phase" | "onUndoDelete" | "onCloseDeleteBanner"> & {
  categoryName: string;
  products: CartRow[];
  productCount: number;
  defaultExpanded?: boolean;
  deletedItems?: DeletedEntry[];
  deletingProductIds?: ReadonlySet<string>;
};

/** A whole category group at once; a virtualised list draws its header and lines one by one. */
export function CategorySection({
  categoryName,
  products,
  productCount,
  defaultExpanded = false,
  deletedItems,
  deletingProductIds,
  ...shared
}: Props) {
  const [isExpanded, setIsExpanded] = useState(defaultExpanded);
  return (
    <View>
      <CategoryHeader
        categoryName={categoryName}
        productCount={productCount}
        isExpanded={isExpanded}
        onPress={() => setIsExpanded(!isExpanded)}
      />
      {isExpanded &&
        products.map((row) => (
          <CartLine
            key={row.id}
            row={row}
            isContainer={isContainerCategory(categoryName)}
            deleted={deletedItems?.find(({ itemId }) => itemId === row.id)}
            isDeleting={deletingProductIds?.has(row.id)}
            {...shared}
          />
        ))}
    </View>
  );
}
