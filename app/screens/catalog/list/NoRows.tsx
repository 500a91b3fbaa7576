import { ErrorState } from "@/components/cart/ErrorState";
import { EmptyState } from "@/components/catalog/EmptyState";
import { applyFilters, NO_FILTERS } from "@/screens/catalog/filter/filters";
import type { PLPSearch } from "@/screens/catalog/list/usePLPSearch";
import { useAppDispatch } from "@/store/hooks";
import { translate } from "@/texts/translate";

type Props = { pages: PLPSearch["pages"]; isFiltered: boolean };

/** Why the list is empty, and the way on. */
export function NoRows({ pages: { problem, fetchProducts }, isFiltered }: Props) {
  const dispatch = useAppDispatch();
  if (problem === "cannot-connect") {
    return (
      <EmptyState
        titleKey="plp.noConnection"
        descriptionKey="loginScreen.noConnection"
        button={{ title: translate("plp.error.btn"), onPress: fetchProducts }}
      />
    );
  }
  if (problem) return <ErrorState onRefetch={fetchProducts} />;
  if (!isFiltered) {
    return (
      <EmptyState titleKey="plp.emptySearch.title" descriptionKey="plp.emptySearch.description" />
    );
  }
  const reset = () => dispatch(applyFilters(NO_FILTERS));
  return (
    <EmptyState
      titleKey="plp.emptyList.title"
      descriptionKey="plp.emptyList.description"
      button={{ title: translate("plp.emptyList.btn"), onPress: reset }}
    />
  );
}
