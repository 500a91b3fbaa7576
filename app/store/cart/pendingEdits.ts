import { createAction } from "@reduxjs/toolkit";
import { findLine, getProductKey, lineQuantity } from "@/services/cart/cartUtils";
import type { CartItem, OrderForm } from "@/services/cart/types";

export type Target = {
  productId: string;
  itemId: string | null;
  /** Pressed on a product card, which stands for the whole cart and not for one sub-cart. */
  isForParent?: boolean;
};

export type Change =
  /** `quantity` more units; `newLine` stands in until the shop has answered. */
  | { kind: "add"; quantity: number; newLine: CartItem | null; addMethod: string }
  | { kind: "quantity"; quantity: number }
  | { kind: "removal" };

/**
 * A press that the shop has not answered yet. The store keeps the shop's own carts, and screens see
 * them with these edits laid over: taking an edit away puts back exactly what it had changed.
 */
export type PendingEdit = Target & Change & { sequence: number };

export const editMade = createAction<PendingEdit>("cart/editMade");

/** An edit's write is over. In one step with the answer, or an add would show twice for a moment. */
export const editSettled = createAction<{
  sequence: number;
  cart?: OrderForm | null;
  failed?: boolean;
}>("cart/editSettled");

/** The current cart was read again and replaces what the screens held of it. */
export const cartReread = createAction<OrderForm>("cart/cartReread");

/** The parent is the shop's current cart again; the shop need not answer it. */
export const parentOpened = createAction<OrderForm | null>("cart/parentOpened");

/** What the shop answered as its current cart; null when a call has left that in doubt. */
export const setKnownCart = createAction<OrderForm | null>("cart/setKnownCart");

export const keyOf = ({ productId, itemId }: Target) => getProductKey(productId, itemId);

/** A new quantity or a removal makes the product's earlier quantities needless. */
export function withEdit(edits: PendingEdit[], edit: PendingEdit): PendingEdit[] {
  const isReplaced = (earlier: PendingEdit) =>
    edit.kind !== "add" && earlier.kind === "quantity" && keyOf(earlier) === keyOf(edit);
  return [...edits.filter((earlier) => !isReplaced(earlier)), edit];
}

/** How many units `line` holds once the edit is done. */
export function quantityAfter(edit: Change, line: CartItem | undefined): number {
  if (edit.kind === "removal") return 0;
  return edit.kind === "add" ? lineQuantity(line) + edit.quantity : edit.quantity;
}

/** The cart as the shopper expects it. Untouched lines stay the same objects. */
export function applyEdits(cart: OrderForm, edits: PendingEdit[]): OrderForm {
  if (edits.length === 0) return cart;
  const items = edits.reduce(applyEdit, cart.items);
  return { ...cart, items, value: items.reduce((sum, line) => sum + line.totalPrice, 0) };
}

function applyEdit(items: CartItem[], edit: PendingEdit): CartItem[] {
  const line = findLine(edit.productId, edit.itemId, { items });
  const quantity = quantityAfter(edit, line);
  if (!line) {
    return edit.kind === "add" && edit.newLine ? [...items, sized(edit.newLine, quantity)] : items;
  }
  if (quantity === 0) return items.filter((each) => each !== line);
  return items.map((each) => (each === line ? sized(line, quantity) : each));
}

function sized(line: CartItem, quantity: number): CartItem {
  return { ...line, quantity: String(quantity), totalPrice: line.sellingPrice * quantity };
}
