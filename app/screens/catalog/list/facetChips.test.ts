import { expect, test } from "vitest";
import { facetChips } from "@/screens/catalog/list/facetChips";

const facet = (key: string, name: string) => ({ key, name, value: name.toLowerCase() });
const ownBrand = facet("brand", "Norvale");
const x = facet("category", "X");
const groups = [
  { name: "Marca:", facets: [facet("brand", "A"), ownBrand] },
  { name: "Otros:", facets: [x, facet("vendido-y-entregado-por", "Norvale"), facet("size", "X")] },
];
const SELLER = "Vendido y entregado por Norvale";

test.each([
  [[], ["Norvale", "A", "X", SELLER, "X"]],
  [[x], ["✓X", "Norvale", "A", SELLER, "X"]],
  [
    [x, ownBrand],
    ["✓Norvale", "✓X", "A", SELLER, "X"],
  ],
])("applied values lead the row, the own brand first (%#)", (applied, shown) => {
  const chips = facetChips(groups, applied);
  expect(chips.map(({ label, isSelected }) => (isSelected ? `✓${label}` : label))).toEqual(shown);
});
