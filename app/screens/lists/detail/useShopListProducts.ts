import { useDeferredValue, useEffect, useState } from "react";
import { shallowEqual } from "react-redux";
import { PRODUCT_STATUS } from "@/config/constants/shoppingLists";
import type { ListItem } from "@/services/lists/types";
import { useAppSelector } from "@/store/hooks";

const lookOf = ({ createdAt: _, updatedAt: __, ...look }: ListItem) => look;

const lookAlike = (before: ListItem[], after: ListItem[]) =>
  before.length === after.length &&
  before.every((item, place) => {
    const now = after[place];
    return now === item || (!!now && shallowEqual(lookOf(now), lookOf(item)));
  });

const REST_MS = 1500;

/** The items as they were when the last change was a moment ago. */
function useRested(items: ListItem[]) {
  const [rested, setRested] = useState(items);
  useEffect(() => {
    const timer = setTimeout(() => setRested(items), REST_MS);
    return () => clearTimeout(timer);
  }, [items]);
  return rested;
}

/** The open list's items, which the counter and the rows draw in one frame. */
export function useShopListProducts() {
  // Every write comes twice: at once, and with its time when the server has stored it.
  const items = useAppSelector((state) => state.shopList.shopListProducts, lookAlike);
  // A tick moves every row below it. Deferred, that work is spread over several frames.
  const shopListProducts = useDeferredValue(items);
  const rested = useDeferredValue(useRested(items));
  const isCompleted = ({ state }: ListItem) => state === PRODUCT_STATUS.COMPLETED;
  // Whoever ticks one after another would hit the wrong row if each went down at once. One that is
  // taken up again goes up at once: later it would leave under the keys that correct its name.
  const stillAbove = new Set(rested.filter((item) => !isCompleted(item)).map(({ id }) => id));
  const isBelow = (item: ListItem) => isCompleted(item) && !stillAbove.has(item.id);
  return {
    sortedProducts: [
      ...shopListProducts.filter((item) => !isBelow(item)),
      ...shopListProducts.filter(isBelow),
    ],
    /** The completed items: the text "Completados" calls their number so. */
    pendingItems: shopListProducts.filter(isCompleted).length,
    totalItems: shopListProducts.length,
  };
}
