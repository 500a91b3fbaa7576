import { useRef } from "react";
import type { Menu } from "react-native-popup-menu";
import type { ShoppingList } from "@/services/lists/types";

export function useShopListCardWithOptionsMenu({ completed, total }: ShoppingList["products"]) {
  const menuRef = useRef<Menu>(null);
  return {
    isComplete: total > 0 && completed === total,
    menuRef,
    closeMenu: async () => menuRef.current?.close(),
  };
}
