import { keyOf } from "@/store/cart/pendingEdits";
import { useAppSelector } from "@/store/hooks";

/** The products, by `getProductKey`, whose edits the shop has yet to answer. */
export function useCartLoadingStates() {
  const edits = useAppSelector(({ cart }) => cart.pendingEdits);
  const adds = edits.filter(({ kind }) => kind === "add");
  const updates = edits.filter(({ kind }) => kind !== "add");
  const addingToCartProducts = new Set(adds.map(keyOf));
  const updatingQuantityProducts = new Set(updates.map(keyOf));
  return {
    addingToCartProducts,
    updatingQuantityProducts,
    isAddingToCart: (key: string) => addingToCartProducts.has(key),
    isUpdatingQuantity: (key: string) => updatingQuantityProducts.has(key),
  };
}
