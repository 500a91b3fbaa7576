import { ShopListCardWithOptionsMenu } from "@/screens/lists/main/ShopListCardWithOptionsMenu";
import type { ListActions } from "@/screens/lists/main/useShopListMainScreen";
import type { ShoppingList } from "@/services/lists/types";

type Props = { shopingLists: ShoppingList[]; actions: ListActions };

export function ShopListCardList({ shopingLists, actions }: Props) {
  return shopingLists.map((list) => (
    <ShopListCardWithOptionsMenu key={list.listId} item={list} actions={actions} />
  ));
}
