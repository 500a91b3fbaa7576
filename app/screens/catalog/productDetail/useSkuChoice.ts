import { useState } from "react";
import {
  choiceOf,
  findSelectedItem,
  mapVariants,
  withSkuFirst,
} from "@/screens/catalog/productDetail/variants";
import { findLine } from "@/services/cart/cartUtils";
import type { Product } from "@/services/catalog/types";
import { selectParentCart } from "@/store/cart/selectors";
import { useAppSelector } from "@/store/hooks";
import type { TextKey } from "@/texts/translate";

export function useSkuChoice(product: Product, itemId: string | undefined) {
  const start = useAppSelector(
    (state) => itemId || findLine(product.productId, null, selectParentCart(state))?.id,
  );
  const [choice, setChoice] = useState(() => ({ start, ...choiceOf(product, start) }));
  if (choice.start !== start) {
    // The cart may load after the product, but never replaces what the shopper has chosen.
    const isOpen = !choice.color && !choice.size;
    setChoice({ ...(isOpen ? choiceOf(product, start) : choice), start });
  }

  const offered = mapVariants(product);
  const color = choice.color ?? loneId(offered.colors);
  const size = choice.size ?? loneId(offered.sizes);
  const sku = findSelectedItem(withSkuFirst(product, itemId), color, size);

  function lockReason(): TextKey | undefined {
    if (!sku) return "pdp.locked.soldOut";
    if (!product.hasVariants) return;
    if (!color && offered.colors.length > 0) return "pdp.locked.color";
    if (!size && offered.sizes.length > 0) return "pdp.locked.size";
  }

  return {
    sku,
    lockReason: lockReason(),
    variants: {
      ...mapVariants(product, color, size),
      selectedColor: color,
      selectedSize: size,
      onSelectColor: (id: string) => setChoice({ ...choice, color: id === color ? null : id }),
      onSelectSize: (id: string) => setChoice({ ...choice, size: id === size ? null : id }),
    },
  };
}

function loneId(options: { id: string }[]) {
  return options.length === 1 ? (options[0]?.id ?? null) : null;
}
