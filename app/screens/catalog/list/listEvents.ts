import { useEffect, useRef } from "react";
import type { PLPSearch } from "@/screens/catalog/list/usePLPSearch";
import type { ProductRow } from "@/store/catalog/productRows";
import { useAppSelector } from "@/store/hooks";
import { logSelectItem, logViewItemList } from "@/utils/ecommerceEvents";

/** Another page, order, price range or search term doesn't count as a new list. */
export function useListViewEvent(search: PLPSearch, carouselTitle = "") {
  const { rows, pages, selectedDepartment, isFromSmartSearch } = search;
  const facets = useAppSelector(({ catalog }) => catalog.appliedFacets);
  const isShown = !pages.isSearching && Boolean(rows?.length);
  const lastKey = useRef("");

  useEffect(() => {
    const facetKeys = facets.map(({ key, value }) => `${key}:${value}`).sort();
    const key = `${selectedDepartment}-${facetKeys.join("|")}-${carouselTitle}`;
    if (!isShown || key === lastKey.current) return;
    lastKey.current = key;
    const [department] = [selectedDepartment].flat();
    if (carouselTitle) {
      logViewItemList({ ...carouselList(carouselTitle), category_id: department });
    } else if (isFromSmartSearch) {
      logViewItemList({ item_list_id: "colección", item_list_name: "Resultados de búsqueda" });
    } else {
      const item_list_id = department ? "category" : "search";
      logViewItemList({ item_list_id, item_list_name: "PLP", category_name: department });
    }
  }, [isShown, facets, selectedDepartment, carouselTitle, isFromSmartSearch]);
}

export function logRowChosen(row: ProductRow, carouselTitle?: string) {
  const list = carouselTitle
    ? carouselList(carouselTitle)
    : { item_list_id: "category", item_list_name: "PLP" };
  const item_category = row.categories[0] || row.categoryId || undefined;
  const item = { item_id: row.id, item_name: row.name, item_category, price: row.price };
  logSelectItem({ ...list, items: [item] });
}

function carouselList(title: string) {
  return { item_list_id: "carrusel", item_list_name: title };
}
