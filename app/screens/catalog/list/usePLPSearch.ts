import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import { useEffectEvent, useLayoutEffect, useMemo, useState } from "react";
import type { CommerceParams } from "@/routes/params";
import { searchQuery } from "@/screens/catalog/list/searchQuery";
import { useProductPages } from "@/screens/catalog/list/useProductPages";
import { useStoredSearchHistory } from "@/screens/catalog/search/useStoredSearchHistory";
import { clearSearchResultsOnly } from "@/store/catalog/catalog";
import { applyFilters, NO_FILTERS, useAppliedFilters } from "@/store/catalog/filters";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import type { RootState } from "@/store/store";

type Options = {
  navigation: Pick<
    NativeStackScreenProps<CommerceParams, "PLP">["navigation"],
    "navigate" | "setParams"
  >;
  activateSearch?: boolean | null;
};

type Subject = RootState["department"] & { term: string; isViewAll: boolean; place: number };

export function usePLPSearch({ navigation, activateSearch }: Options) {
  const dispatch = useAppDispatch();
  const department = useAppSelector((state) => state.department);
  const place = useAppSelector(({ geolocation }) => geolocation.choices);
  const filters = useAppliedFilters();
  const rows = useAppSelector(({ catalog }) => catalog.searchResults);
  const [subject, setSubject] = useState<Subject | null>(null);
  // Prices and stock depend on the place of delivery: a new choice loads the list again.
  if (subject && subject.place !== place) setSubject({ ...subject, place });
  const activeSearch = Boolean(activateSearch);
  const handleSearchClose = () => navigation.setParams({ activateSearch: null });
  useStoredSearchHistory();

  function start(term: string, isViewAll = false) {
    dispatch(clearSearchResultsOnly());
    dispatch(applyFilters(NO_FILTERS));
    setSubject({ ...department, term, isViewAll, place });
  }

  const onDepartment = useEffectEvent((chosen: RootState["department"]) => {
    const isShown =
      subject?.selectedDepartment === chosen.selectedDepartment &&
      subject.isClusterDepartment === chosen.isClusterDepartment;
    if (isShown && !subject.term && !activeSearch) return;
    if (subject) handleSearchClose();
    start("");
  });
  useLayoutEffect(() => onDepartment(department), [department]);

  // Each new `query` object starts a search, even with equal values: hence `useMemo`.
  const query = useMemo(
    () => searchQuery({ ...(subject ?? NO_SUBJECT), ...filters }),
    [subject, filters],
  );

  return {
    pages: useProductPages(query),
    // Until the first search has started, the store still holds the rows of the last visit.
    rows: subject && rows,
    activeSearch,
    selectedDepartment: department.selectedDepartment,
    isFromSmartSearch: Boolean(subject?.isViewAll) && !department.selectedDepartment,
    handleSearchFocus: () => navigation.setParams({ activateSearch: true }),
    handleSearchClose,
    handleSelectSuggestion: (productId: string, itemId: string) =>
      navigation.navigate("ProductDetail", { productId, itemId }),
    handleViewAllSuggestions: (term: string) => start(term, true),
    handleSelectHistoryOrTrending: (term: string) => start(term),
  };
}

const NO_SUBJECT = { term: "", selectedDepartment: "", isClusterDepartment: false };

export type PLPSearch = ReturnType<typeof usePLPSearch>;
