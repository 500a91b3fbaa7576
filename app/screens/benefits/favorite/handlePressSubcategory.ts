import { navigate } from "@/navigation/ref";
import type { CategoryLooks, FavoriteSubcategory } from "@/services/benefits/types";

/** The category is whatever groups the pressed entry; an entry of the ranking is its own. */
export function handlePressSubcategory(subcategory: FavoriteSubcategory, category?: CategoryLooks) {
  navigate("FavoriteDetail", { subcategory, category });
}
