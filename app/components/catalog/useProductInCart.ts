import type { CartProduct } from "@/services/cart/cartUtils";
import { useCartOperations, useCartQuantity } from "@/store/cart/useCartOperations";

/** One SKU as it is offered; a `ProductRow` is one. */
export type Buyable = CartProduct & {
  id: string;
  name: string;
  minimumAllowedQuantity?: number;
  maximumAllowedQuantity?: number;
  measurementUnit?: string;
  unitMultiplier?: number;
};

export type AddMethod = "plp" | "pdp" | "home";

/** The properties of a product's `AddToCartButton`. Its caller is redrawn for this product alone. */
export function useProductInCart(product: Buyable, addMethod: AddMethod) {
  const { id, itemId, maximumAllowedQuantity: maxQuantity } = product;
  const quantity = useCartQuantity(id, itemId);
  const cart = useCartOperations({ mappedProducts: [product], addMethod });
  return {
    quantity,
    maxQuantity,
    minQuantity: product.minimumAllowedQuantity,
    measurementUnit: product.measurementUnit,
    unitMultiplier: product.unitMultiplier,
    productName: product.name,
    onAdd: () => cart.addToCart(id, itemId, product.minimumAllowedQuantity),
    // A line that is over a lowered maximum comes down to it.
    onUpdateQuantity: (wanted: number) =>
      cart.updateQuantity(id, itemId, Math.min(wanted, maxQuantity ?? wanted)),
    onRemoveFromCart: () => cart.removeFromCart(id, itemId),
  };
}
