import { AddToCartButton } from "@/components/catalog/AddToCartButton";
import {
  type AddMethod,
  type Buyable,
  useProductInCart,
} from "@/components/catalog/useProductInCart";

type Props = { product: Buyable; addMethod: AddMethod };

export function ProductCartButton({ product, addMethod }: Props) {
  return <AddToCartButton {...useProductInCart(product, addMethod)} />;
}
