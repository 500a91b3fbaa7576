import { useState } from "react";
import { Chip } from "@/components/catalog/Chip";
import { CustomButton } from "@/components/kit/CustomButton";
import type { FacetValue } from "@/services/catalog/types";
import { isSameFacet, OWN_BRAND } from "@/store/catalog/facetGroups";
import { translate } from "@/texts/translate";

const FIRST_OPTIONS = 10;

type Props = {
  options: FacetValue[];
  selected: FacetValue[];
  onSelect: (option: FacetValue) => void;
};

export function FilterOptionGroup({ options, selected, onSelect }: Props) {
  const [showsAll, setShowsAll] = useState(false);
  return (
    <>
      {(showsAll ? options : options.slice(0, FIRST_OPTIONS)).map((option) => (
        <Chip
          key={`${option.key}:${option.value}`}
          label={option.name}
          icon={option.name === OWN_BRAND ? "ownBrand" : undefined}
          selected={selected.some((other) => isSameFacet(other, option))}
          onPress={() => onSelect(option)}
        />
      ))}
      {options.length > FIRST_OPTIONS && (
        <CustomButton
          type="textOnly"
          title={translate(`plp-filter.showAll.${showsAll ? "minusBtn" : "moreBtn"}`)}
          onPress={() => setShowsAll(!showsAll)}
          style={ownRow}
        />
      )}
    </>
  );
}

const ownRow = { width: "100%" } as const;
