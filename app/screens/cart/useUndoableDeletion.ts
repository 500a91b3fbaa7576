import { useEffect, useEffectEvent, useState } from "react";
import { appState } from "@/platform/appState";
import { findLine } from "@/services/cart/cartUtils";
import type { CartItem, OrderForm } from "@/services/cart/types";
import { cartState } from "@/store/cart/knownCart";
import { useCartOperations } from "@/store/cart/useCartOperations";

const UNDO_MS = 2000;

export type Deletion = ReturnType<typeof useUndoableDeletion>;

/** Lines that are shown as deleted and wait a moment before the shop is told. */
export function useUndoableDeletion(cart: OrderForm | null, isFocused: boolean) {
  const { removeFromCart } = useCartOperations();
  const [waiting, setWaiting] = useState<CartItem[]>([]);

  function undo(line: CartItem) {
    setWaiting((lines) => lines.filter(({ id }) => id !== line.id));
  }

  function request(line: CartItem) {
    undo(line);
    setWaiting((lines) => [...lines, line]);
  }

  function commit(line: CartItem) {
    undo(line);
    const { selectedSubCart, knownCart } = cartState();
    const isHeld = findLine(line.productId, line.id, selectedSubCart ?? knownCart);
    if (isHeld) removeFromCart(line.productId, line.id);
  }

  const commitAll = () => waiting.forEach(commit);
  const commitWaiting = useEffectEvent(commitAll);

  // Every change of the cart gives all of them their whole time again.
  useEffect(() => {
    if (!cart || waiting.length === 0) return;
    const timer = setTimeout(() => commitWaiting(), UNDO_MS);
    return () => clearTimeout(timer);
  }, [cart, waiting]);

  // Whoever leaves has been told "Producto eliminado".
  useEffect(() => {
    if (!isFocused) return;
    const stopListening = appState.onChange((state) => state !== "active" && commitWaiting());
    return () => {
      stopListening();
      commitWaiting();
    };
  }, [isFocused]);

  return { waiting, request, undo, commit, commitAll };
}
