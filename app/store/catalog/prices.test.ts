import { expect, test } from "vitest";
import { readProduct } from "@/services/catalog/readProduct";
import { getDiscountPercentage, getPriceInfo, spokenPrice } from "@/store/catalog/prices";
import { adaptSearchResults } from "@/store/catalog/productRows";

const REDUCED = { price: 1, listPrice: 1299, promotionPrice: 999.5 };
const PLAIN = { price: 1, listPrice: 1299, promotionPrice: 0 };

function productWith(commertialOffer: unknown, more: object = {}) {
  const bestFinancing = { numberOfInstallments: 6, installmentValue: 1500 };
  const sellers = [{ commertialOffer, bestFinancing, ...more }];
  return readProduct({ productId: 1, items: [{ itemId: 2, sellers }], ...more });
}

test.each([
  [REDUCED, {}, "discount", "$999,50. Antes $1.299,00"],
  [{ listPrice: "1299", promotionPrice: "999.5" }, {}, "discount", "$999,50. Antes $1.299,00"],
  [REDUCED, { isMyNorvale: true }, "miNorvale", "$999,50 con Mi Norvale. Antes $1.299,00"],
  [PLAIN, { isMyNorvale: true }, "miNorvale", "$1.299,00 con Mi Norvale"],
  [PLAIN, {}, "regular", "$1.299,00"],
  [{ listPrice: 100, promotionPrice: 100 }, {}, "regular", "$100,00"],
  [{ listPrice: 0, promotionPrice: 50 }, {}, "regular", "$0,00"],
  [null, {}, "regular", "$0,00"],
])("list and page agree on the offer %j with %j", (offer, more, type, spoken) => {
  const product = productWith(offer, more);
  const prices = [...adaptSearchResults([product]), getPriceInfo(product)];
  expect(prices.map((price) => [price.priceType, spokenPrice(price)])).toEqual([
    [type, spoken],
    [type, spoken],
  ]);
});

const benefit = (type: string, name = "") => ({
  type,
  name,
  applyByQuantity: false,
  minQuantity: 0,
});
const PROMO = benefit("PROMO", "2x1");
const INSTALLMENTS = benefit("COMBINABLE", "6 cuotas");
const DISCOUNT = benefit("DISCOUNT", "10% off");

test.each([
  [PLAIN, {}, PROMO, [PROMO], "PROMO", "-2x1", false],
  [REDUCED, {}, INSTALLMENTS, [], "COMBINABLE", "Hasta 6 CSI de $1.500,00", true],
  [PLAIN, {}, undefined, [PROMO, DISCOUNT], "discount", "10% off", false],
  [REDUCED, { isMyNorvale: true }, PROMO, [DISCOUNT], "discount", "-2x1", true],
  [PLAIN, { bestFinancing: null }, INSTALLMENTS, [DISCOUNT], "discount", "10% off", false],
  [REDUCED, {}, benefit("AHORA_12"), [], "regular", "", false],
  [REDUCED, { isMyNorvale: true }, benefit("AHORA_12"), [], "miNorvale", "", true],
])("benefits set style and caption, case %#", (offer, more, chosen, all, type, caption, struck) => {
  const info = getPriceInfo(productWith(offer, more), chosen, all);
  expect([info.priceType, info.caption]).toEqual([type, caption]);
  expect(spokenPrice(info).includes("Antes")).toBe(struck);
});

test.each([
  [1000, 750, 25],
  [200, 175, 13],
  [100, 120, -20],
  [0, 10, 0],
  [100, Number.NaN, 100],
])("a list price of %d and a price of %d are %d %% off", (listPrice, price, percentage) => {
  expect(getDiscountPercentage(listPrice, price)).toBe(percentage);
});
