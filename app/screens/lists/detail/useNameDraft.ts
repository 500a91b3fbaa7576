import { useEffect, useEffectEvent, useState } from "react";
import { Keyboard } from "react-native";
import { PRODUCT_STATUS } from "@/config/constants/shoppingLists";
import type { ListItem } from "@/services/lists/types";
import { useAppDispatch } from "@/store/hooks";
import { correctProductName } from "@/store/lists/items.thunks";

/** From the moment the field has the focus; it has a text once something is typed. */
type Draft = { id: string; text?: string };

/** An item's name while it is being typed: no change from another phone replaces it. */
export function useNameDraft(listId: string, item: ListItem) {
  const { id, state } = item;
  const dispatch = useAppDispatch();
  const [draft, setDraft] = useState<Draft | null>(null);
  // Until the item comes back changed, or its old name would flash.
  const [sent, setSent] = useState<{ over: ListItem; text: string }>();
  const typed = draft?.id === id && state === PRODUCT_STATUS.PENDING ? draft.text : undefined;

  function leave() {
    if (!draft) return;
    dispatch(correctProductName(listId, draft.id, draft.text));
    if (typed?.trim()) setSent({ over: item, text: typed });
    setDraft(null);
  }

  function finish() {
    if (!draft) return;
    leave();
    Keyboard.dismiss();
  }

  // The item is gone, bought or scrolled far away, or the screen closes. The row is used again for
  // another item, whose name the next key would change.
  const handOver = useEffectEvent(finish);
  // biome-ignore lint/correctness/useExhaustiveDependencies: their change is what it waits for
  useEffect(() => () => handOver(), [id, state]);

  return {
    text: typed ?? (sent?.over === item ? sent.text : item.name),
    enter: () => setDraft({ id }),
    type: (text: string) => setDraft({ id, text }),
    leave,
    finish,
  };
}
