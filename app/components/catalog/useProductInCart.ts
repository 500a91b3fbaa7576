import type { CartProduct } from "@/services/cart/cartUtils";
import { useCartOperations, useCartQuantity } from "@/store/cart/useCartOperations";

export type Buyable = CartProduct & {
  id: string;
  name: string;
  minimumAllowedQuantity?: number;
  maximumAllowedQuantity?: number;
  measurementUnit?: string;
  unitMultiplier?: number;
};

export type AddMethod = "plp" | "pdp" | "home";

/**
 * The props of a product's `AddToCartButton`. Other products' quantities don't redraw the caller.
 */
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
    // If the maximum has fallen below the quantity, a press on the minus goes down to the maximum.
    onUpdateQuantity: (wanted: number) =>
      cart.updateQuantity(id, itemId, Math.min(wanted, maxQuantity ?? wanted)),
    onRemoveFromCart: () => cart.removeFromCart(id, itemId),
  };
}
