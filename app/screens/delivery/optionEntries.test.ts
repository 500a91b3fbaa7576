import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { optionEntries } from "@/screens/delivery/optionEntries";
import { readHomeContent } from "@/services/shop/readAnswers";

const entriesOf = (regionalizer?: object) =>
  optionEntries(readHomeContent({ regionalizer }).regionalizer);

beforeEach(() => vi.setSystemTime("2026-03-05T11:00:00-03:00"));
afterEach(() => vi.useRealTimers());

test.each([
  ["07:59:59", true],
  ["08:00:00", false],
  ["19:59:59", false],
  ["20:00:00", true],
  ["23:30:00", true],
])("at %s in Argentina quick delivery is disabled: %s", (time, disabled) => {
  vi.setSystemTime(`2026-03-05T${time}-03:00`);
  expect(entriesOf().main.map((entry) => entry.disabled)).toEqual([false, false, disabled]);
  expect(entriesOf({ quickCommerce: { showOption: true } }).main).toMatchObject([{ disabled }]);
});

test("the shop's home chooses the cards, their texts and their badges", () => {
  const highlight = { show: true, text: "Sin costo", color: "#2C815E" };
  const { main, trial } = entriesOf({
    pickup: { title: "", description: "Pasá a buscarlo", highlight, showOption: true },
    quickCommerce: { highlight: { ...highlight, show: false }, showMaxItemsQuickCommerce: true },
    tryAddress: { title: "Probala", showOption: true },
  });
  expect(main).toMatchObject([
    { title: "Retiro o Drive", description: "Pasá a buscarlo", highlightBadge: highlight },
    { disabled: true, highlightBadge: undefined, secondaryBadge: { text: "Máximo 24 unidades" } },
  ]);
  expect(trial).toMatchObject({ title: "Probala", disabled: true });
});
