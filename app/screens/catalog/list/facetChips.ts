import type { FacetValue } from "@/services/catalog/types";
import { type FacetGroup, isSameFacet, OWN_BRAND } from "@/store/catalog/facetGroups";
import { translate } from "@/texts/translate";

export type FacetChip = {
  facet: FacetValue;
  label: string;
  isSelected: boolean;
  isOwnBrand: boolean;
};

export function facetChips(groups: FacetGroup[], applied: FacetValue[]): FacetChip[] {
  const chips = groups
    .flatMap(({ facets }) => facets)
    .map((facet) => ({
      facet,
      label:
        facet.name === OWN_BRAND && facet.key === "vendido-y-entregado-por"
          ? translate("plp-filter.labels.soldAndDeliveredByNorvale")
          : facet.name,
      isSelected: applied.some((other) => isSameFacet(other, facet)),
      isOwnBrand: facet.name === OWN_BRAND && facet.key === "brand",
    }));
  return chips.sort((one, other) => priority(one) - priority(other));
}

function priority({ isSelected, isOwnBrand }: FacetChip): number {
  return (isSelected ? 0 : 2) + (isOwnBrand ? 0 : 1);
}
