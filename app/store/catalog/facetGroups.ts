import type { FacetResult, FacetValue } from "@/services/catalog/types";
import { type TextKey, translate } from "@/texts/translate";
import { capitalize } from "@/utils/names";

/** The name ends in a colon. */
export type FacetGroup = { name: string; facets: FacetValue[] };

export const OWN_BRAND = "Norvale";

const NAMES: Partial<Record<string, TextKey>> = {
  Brand: "plp-filter.facetNames.brand",
  Category: "plp-filter.facetNames.category",
  Subcategory: "plp-filter.facetNames.subcategory",
};

export function facetGroups(results: FacetResult[]): FacetGroup[] {
  return results.filter(isForShoppers).map(({ name, facets }) => {
    const key = NAMES[name];
    return {
      name: `${(key ? translate(key) : name).trim().replace(/:$/, "")}:`,
      facets: facets.map((facet) => ({ ...facet, name: capitalized(facet.name.trim()) })),
    };
  });
}

export function isSameFacet(one: FacetValue, other: FacetValue): boolean {
  return one.key === other.key && one.value === other.value;
}

/** A facet whose first value is "Yes" is a switch of the back office, not a filter for shoppers. */
function isForShoppers({ hidden, type, name, facets: [first] }: FacetResult): boolean {
  return !hidden && type === "TEXT" && name !== "" && first !== undefined && first.name !== "Yes";
}

function capitalized(text: string): string {
  return capitalize(text.toLowerCase());
}
