import { useState } from "react";
import { GoToCartButton } from "@/components/catalog/GoToCartButton";
import { lineQuantity } from "@/services/cart/cartUtils";
import { selectHasPendingEdits, selectParentCart } from "@/store/cart/selectors";
import type { ProductRow } from "@/store/catalog/productRows";
import { useAppSelector } from "@/store/hooks";
import { formatCurrency } from "@/utils/money";

/** While no list is loaded, `rows` is null and the last answer stays. */
export function useIsListInCart(rows: ProductRow[] | null): boolean {
  const listed = new Set(rows?.map(({ id }) => id));
  const isInCart = useAppSelector((state) =>
    Boolean(selectParentCart(state)?.items.some(({ productId }) => listed.has(productId))),
  );
  const [answer, setAnswer] = useState(isInCart);
  if (rows && answer !== isInCart) setAnswer(isInCart);
  return answer;
}

/** This component reads the cart itself, so that a new total doesn't redraw the whole page. */
export function ListCartButton({ onPress }: { onPress: () => void }) {
  const cart = useAppSelector(selectParentCart);
  const isLoading = useAppSelector(selectHasPendingEdits);
  const units = cart?.items.reduce((sum, line) => sum + lineQuantity(line), 0) ?? 0;
  return (
    <GoToCartButton
      title={cart?.hasSplitCarts ? "plp.cartButton.splitBtn" : "plp.cartButton.btn"}
      totalPrice={formatCurrency(cart?.totals.total)}
      productsAmount={String(units)}
      isLoading={isLoading}
      shouldAnimateEntrance
      onPress={onPress}
    />
  );
}
