import { expect, test } from "vitest";
import { motifFile } from "../pictures/motifs";
import { allProducts } from "./catalog";
import { samples } from "./samples";
import { findByText } from "./textSearch";

const skus = allProducts().flatMap((product) => product.skus);

test("there are at least 600 products, and no two share an id or a picture", () => {
  const pictures = skus.flatMap(({ product, drawing }) => {
    const { name: _name, size: _size, brand: _brand, ...look } = drawing ?? {};
    return drawing
      ? [
          [
            JSON.stringify(drawing.pack ? look : [drawing.motif, drawing.count, drawing.dye]),
            product.name,
          ] as const,
        ]
      : [];
  });
  const owners = new Map(pictures);

  expect(new Set(allProducts().map(({ id }) => id)).size).toBe(allProducts().length);
  expect(allProducts().length).toBeGreaterThanOrEqual(600);
  expect(
    pictures.filter(([look, name]) => owners.get(look) !== name).map(([, name]) => name),
  ).toEqual([]);
});

test("every SKU has a valid bar code, a price in whole cents and a motif that exists", () => {
  for (const { name, ean, price, listPrice, product, drawing } of skus) {
    const weighted = [...ean].map((digit, at) => Number(digit) * (at % 2 ? 3 : 1));
    expect(ean, name).toMatch(/^779\d{10}$/);
    expect(weighted.reduce((sum, one) => sum + one) % 10, name).toBe(0);
    expect(Number.isInteger(price) && price > 0 && price <= listPrice, name).toBe(true);
    expect(product.multiplier, name).toBeGreaterThan(0);
    if (drawing) expect(() => motifFile(drawing.motif), name).not.toThrow();
  }
});

test.each<[keyof typeof samples, object]>([
  ["plain", { product: { promotion: undefined, group: "food", largeStoresOnly: false } }],
  ["percent", { listPrice: 4890_00, price: 3667_50 }],
  ["twoForOne", { price: 2590_00, product: { promotion: { take: 2, pay: 1 } } }],
  ["byWeight", { product: { unit: "kg", multiplier: 0.5 } }],
  ["outOfStock", { stock: 0 }],
  ["colorAndSize", { color: "Azul", size: "S" }],
  ["severalSkus", { color: undefined, size: undefined, product: { skus: { length: 3 } } }],
  ["marketplace", { product: { group: "outside", seller: { type: "MarketPlace" } } }],
  ["hugePrice", { price: 9_999_999_99 }],
])("the sample %s is what its name says", (name, facts) => {
  expect(samples[name]).toMatchObject(facts);
});

test.each([
  ["leche", "Leche entera Lactarina"],
  ["  PAÑALES ", "Pañales talle G"],
  ["cafe", "Café molido"],
  ["limones", "Limón x kg"],
  ["pan", "Pan francés"],
  ["yer", "Yerba mate con palo"],
  ["dulce leche", "Dulce de leche clásico"],
  ["chispola sin azucar", "Gaseosa cola sin azúcar"],
  ["tacuarembe", "Yerba mate con palo"],
  ["televisores", "Smart TV"],
  ["serveza", "Cerveza rubia"],
  ["aseite de oliba", "Aceite de oliva"],
  ["mayonsea", "Mayonesa"],
  ["arros", "Arroz"],
])('"%s" finds "%s" first', (typed, name) => {
  expect(findByText(typed)[0]?.name).toContain(name);
});

test.each(["zzzz", "xilofón", "   ", "¿?", "leche zzzz"])('"%s" finds nothing', (typed) => {
  expect(findByText(typed).map(({ name }) => name)).toEqual([]);
});

test("a word that is spelled right finds no look-alikes", () => {
  const names = findByText("leche").map(({ name }) => name);
  expect(names.filter((name) => !/leche/i.test(name))).toEqual([]);
});
