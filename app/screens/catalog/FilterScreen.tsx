import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import { useState } from "react";
import { Chip } from "@/components/catalog/Chip";
import type { CommerceParams } from "@/routes/params";
import { FilterLayout } from "@/screens/catalog/filter/FilterLayout";
import { FilterOptionGroup } from "@/screens/catalog/filter/FilterOptionGroup";
import { FilterSection } from "@/screens/catalog/filter/FilterSection";
import { PriceRangeSlider } from "@/screens/catalog/filter/PriceRangeSlider";
import { usePriceBounds } from "@/screens/catalog/filter/priceBounds";
import { SORT_OPTIONS } from "@/screens/catalog/filter/sortOptions";
import type { FacetValue } from "@/services/catalog/types";
import { isSameFacet } from "@/store/catalog/facetGroups";
import { applyFilters, type Filters, NO_FILTERS, useAppliedFilters } from "@/store/catalog/filters";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { translate } from "@/texts/translate";

export function FilterScreen({ navigation }: NativeStackScreenProps<CommerceParams, "Filter">) {
  const dispatch = useAppDispatch();
  const groups = useAppSelector(({ catalog }) => catalog.dynamicFacets);
  const { min, max } = usePriceBounds();
  const [chosen, setChosen] = useState(useAppliedFilters());
  const [openSection, setOpenSection] = useState<string | null>(null);
  const { appliedFacets: facets, appliedPriceRange: range, appliedOrderBy: order } = chosen;

  const choose = (change: Partial<Filters>) => setChosen({ ...chosen, ...change });

  function toggle(facet: FacetValue) {
    const others = facets.filter((other) => !isSameFacet(other, facet));
    choose({ appliedFacets: others.length < facets.length ? others : [...facets, facet] });
  }

  function leave(filters?: Filters) {
    if (filters) dispatch(applyFilters(filters));
    navigation.goBack();
  }

  const section = (key: string) => ({
    expanded: openSection === key,
    onToggle: () => setOpenSection(openSection === key ? null : key),
  });
  const orderText = SORT_OPTIONS.find(({ code }) => code === order)?.text;

  return (
    <FilterLayout
      onBackPress={() => leave()}
      onReset={() => leave(NO_FILTERS)}
      onApply={() => leave(chosen)}
    >
      <FilterSection
        {...section("sort")}
        title={translate("plp-filter.sections.sortBy")}
        selected={orderText && translate(orderText)}
      >
        {SORT_OPTIONS.map(({ code, text }) => (
          <Chip
            key={code}
            label={translate(text)}
            selected={code === order}
            onPress={() => choose({ appliedOrderBy: code })}
          />
        ))}
      </FilterSection>
      {groups.map(({ name, facets: options }) => {
        // Two groups may have the same name, so the key of their facets identifies them.
        const group = options[0]?.key ?? name;
        const count = facets.filter(({ key }) => key === group).length;
        return (
          <FilterSection
            key={group}
            {...section(group)}
            title={name}
            selected={count ? String(count) : ""}
          >
            <FilterOptionGroup options={options} selected={facets} onSelect={toggle} />
          </FilterSection>
        );
      })}
      <FilterSection {...section("priceRange")} title={translate("plp-filter.sections.priceRange")}>
        <PriceRangeSlider
          min={min}
          max={max}
          valueMin={range?.minPrice}
          valueMax={range?.maxPrice}
          onChange={(minPrice, maxPrice) => choose({ appliedPriceRange: { minPrice, maxPrice } })}
        />
      </FilterSection>
    </FilterLayout>
  );
}
