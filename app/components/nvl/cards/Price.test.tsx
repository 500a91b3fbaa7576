import { cleanup, render, screen } from "@testing-library/react";
import type { ComponentProps } from "react";
import { afterEach, expect, it } from "vitest";
import { Price } from "@/components/nvl/cards/Price";

afterEach(cleanup);

const label = { labelTx: "common.new" } as const;

it.each<[string, ComponentProps<typeof Price>, string]>([
  ["a label over the amount", { ...label, price: 12345.5 }, "¡Nuevo!$12.345,50"],
  ["no former price of 0", { ...label, price: 0, crossedOutPrice: 0 }, "¡Nuevo!$0,00"],
  [
    "the former price in the label's place",
    { ...label, price: 99.9, each: true, crossedOutPrice: 0.125 },
    "¡Aprovechá el descuento!$99,90 c/u$0,125",
  ],
  ["no amount without a number", { price: Number.NaN, textDescription: "Nota" }, "Nota"],
])("shows %s", (_, props, expected) => {
  const { container } = render(<Price {...props} />);
  expect(container.textContent).toBe(expected);
});

it("strikes the former price through", () => {
  render(<Price price={80} crossedOutPrice={100} />);
  expect(getComputedStyle(screen.getByText("$100,00")).textDecorationLine).toBe("line-through");
  expect(getComputedStyle(screen.getByText("$80,00")).textDecorationLine).not.toBe("line-through");
});
