import { AddToCartButton } from "@/components/catalog/AddToCartButton";
import {
  type AddMethod,
  type Buyable,
  useProductInCart,
} from "@/components/catalog/useProductInCart";

type Props = { product: Buyable; addMethod: AddMethod };

/** The button of a card. It watches the cart itself, so that a new quantity redraws nothing else. */
export function ProductCartButton({ product, addMethod }: Props) {
  return <AddToCartButton {...useProductInCart(product, addMethod)} />;
}
