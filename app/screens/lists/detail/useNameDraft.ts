import { useEffect, useEffectEvent, useState } from "react";
import { Keyboard } from "react-native";
import { PRODUCT_STATUS } from "@/config/constants/shoppingLists";
import type { ListItem } from "@/services/lists/types";
import { useAppDispatch } from "@/store/hooks";
import { correctProductName } from "@/store/lists/items.thunks";

type Draft = { id: string; text: string };

/** An item's name while it is being typed: no change from another phone replaces it. */
export function useNameDraft(listId: string, { id, name, state }: ListItem) {
  const dispatch = useAppDispatch();
  const [draft, setDraft] = useState<Draft | null>(null);
  const isTyped = draft?.id === id && state === PRODUCT_STATUS.PENDING;

  function leave() {
    const left = draft ?? { id, text: name };
    dispatch(correctProductName(listId, left.id, left.text));
    setDraft(null);
  }

  // The row stops showing this item: it is gone, bought or scrolled far away, or the screen closes.
  const handOver = useEffectEvent(() => {
    if (!draft) return;
    leave();
    Keyboard.dismiss();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: their change is what it waits for
  useEffect(() => () => handOver(), [id, state]);

  return {
    text: isTyped ? draft.text : name,
    isTyped,
    type: (text: string) => setDraft({ id, text }),
    leave,
  };
}
