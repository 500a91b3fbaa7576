import { shallowEqual } from "react-redux";
import { setAppliedFacets, setAppliedOrderBy, setAppliedPriceRange } from "@/store/catalog/catalog";
import type { CatalogState } from "@/store/catalog/catalogState";
import { useAppSelector } from "@/store/hooks";
import type { AppThunk } from "@/store/store";

export type Filters = Pick<CatalogState, "appliedFacets" | "appliedPriceRange" | "appliedOrderBy">;

export const NO_FILTERS: Filters = {
  appliedFacets: [],
  appliedPriceRange: null,
  appliedOrderBy: null,
};

export function applyFilters(filters: Filters): AppThunk<void> {
  return (dispatch) => {
    dispatch(setAppliedFacets(filters.appliedFacets));
    dispatch(setAppliedPriceRange(filters.appliedPriceRange));
    dispatch(setAppliedOrderBy(filters.appliedOrderBy));
  };
}

export function useAppliedFilters(): Filters {
  return useAppSelector(
    ({ catalog: { appliedFacets, appliedPriceRange, appliedOrderBy } }) => ({
      appliedFacets,
      appliedPriceRange,
      appliedOrderBy,
    }),
    shallowEqual,
  );
}
