import type { SearchRequest } from "@/services/catalog/types";
import type { RootState } from "@/store/store";

export const PAGE_SIZE = 10;

export type SearchQuery = Omit<SearchRequest, "pagination">;

type Choices = Pick<RootState["department"], "selectedDepartment" | "isClusterDepartment"> &
  Pick<RootState["catalog"], "appliedFacets" | "appliedPriceRange" | "appliedOrderBy"> & {
    term: string;
  };

export function searchQuery({ term, isClusterDepartment, ...choices }: Choices): SearchQuery {
  const paths = [choices.selectedDepartment].flat();
  return {
    categoryPath: term || isClusterDepartment ? null : paths,
    fullText: term || null,
    brands: [],
    promotions: null,
    facets: choices.appliedFacets.length > 0 ? choices.appliedFacets : null,
    priceRange: choices.appliedPriceRange,
    productClusterId: !term && isClusterDepartment ? (paths[0] ?? null) : null,
    orderBy: choices.appliedOrderBy,
  };
}
