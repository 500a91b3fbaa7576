import { AddToCartButton } from "@/components/catalog/AddToCartButton";
import {
  type AddMethod,
  type Buyable,
  useProductInCart,
} from "@/components/catalog/useProductInCart";

type Props = { product: Buyable; addMethod: AddMethod };

/** Reads the quantity itself, so that a change redraws only this button. */
export function ProductCartButton({ product, addMethod }: Props) {
  return <AddToCartButton {...useProductInCart(product, addMethod)} />;
}
