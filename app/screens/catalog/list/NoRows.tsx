import { CatalogError } from "@/components/catalog/CatalogError";
import { EmptyState } from "@/components/catalog/EmptyState";
import type { PLPSearch } from "@/screens/catalog/list/usePLPSearch";
import { applyFilters, NO_FILTERS } from "@/store/catalog/filters";
import { useAppDispatch } from "@/store/hooks";

const NOTHING_FOUND = {
  titleKey: "plp.emptySearch.title",
  descriptionKey: "plp.emptySearch.description",
} as const;

type Props = { pages: PLPSearch["pages"]; isFiltered: boolean };

export function NoRows({ pages: { problem, fetchProducts }, isFiltered }: Props) {
  const dispatch = useAppDispatch();
  if (problem) {
    return (
      <CatalogError of="plp" isOffline={problem === "cannot-connect"} onPress={fetchProducts} />
    );
  }
  return (
    <EmptyState
      {...(!isFiltered && NOTHING_FOUND)}
      showButton={isFiltered}
      onResetFilters={() => dispatch(applyFilters(NO_FILTERS))}
    />
  );
}
