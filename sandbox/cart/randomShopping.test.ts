// @vitest-environment node

import { expect, test } from "vitest";
import { randomFrom } from "../../tests/shared/randomFrom";
import { allProducts, skuOf } from "../catalog/catalog";
import { samples } from "../catalog/samples";
import type { Sku } from "../catalog/types";
import { now, setClock } from "../clock";
import { cartHeldFor, movePlace } from "./byHand";
import { sum } from "./cents";
import type { OrderForm } from "./orderForm";
import type { subCartsOf } from "./subCarts";
import { MARIANA, type Phone, phoneOf } from "./testShop";

const CODES = ["AHORRO10", "ENVIOGRATIS", "YAGRATIS", "VISA15", "AMEX5", "SINEFECTO", "NINGUNO"];
const BALANCE = 8_540_050;

type Item = OrderForm["items"][number];
type Dice = ReturnType<typeof diceOf>;
/** The quantities by SKU that the cart should hold. */
type Wanted = Record<string, number>;

function diceOf(seed: number) {
  const below = randomFrom(seed);
  return { below, oneOf: <T>(list: readonly T[]) => list[below(list.length)] };
}

/** Fails for an amount with a fraction of a cent. */
function cents(pesos: number): number {
  expect(String(pesos)).toMatch(/^-?\d+(\.\d\d?)?$/);
  return Math.round(pesos * 100);
}

const isDeposit = ({ id }: Item) => id.startsWith("envase-");

function within({ product, stock }: Sku, quantity: number): number {
  return Math.min(
    Math.max(quantity, product.minQuantity ?? 1),
    product.maxQuantity ?? 99,
    stock || 99,
  );
}

/** A line's price, added up unit by unit; the cart calculates by sets and must agree. */
function scanned({ product: { promotion, multiplier }, price }: Sku, quantity: number): number {
  const unit = Math.round(price * multiplier);
  let total = 0;
  for (let nth = 1; nth <= quantity; nth++) {
    total += unit;
    if (promotion?.kind === "secondUnit" && nth % 2 === 0) {
      total -= Math.round((unit * promotion.percent) / 100);
    }
    if (promotion?.kind === "nForM" && nth % promotion.take === 0) {
      total -= unit * (promotion.take - promotion.pay);
    }
  }
  return total;
}

function checkAmounts({ items, totals, value, discountSummary }: OrderForm) {
  const counted = items.filter(({ availability }) => availability === "available");
  const discounts = [...discountSummary.promotions, ...discountSummary.coupons];
  const saved = sum(discounts, ({ discount }) => cents(discount));
  const employee = discounts.find(({ name }) => name === "Descuento de empleado")?.discount ?? 0;
  const afterLines = cents(employee) + sum(discountSummary.coupons, (one) => cents(one.discount));

  for (const item of items) {
    const sku = skuOf(item.id);
    if (sku) expect(cents(item.totalPrice), item.name).toBe(scanned(sku, Number(item.quantity)));
    expect(cents(item.sellingPrice)).toBeLessThanOrEqual(cents(item.listPrice));
  }
  expect(cents(totals.items)).toBe(
    sum(counted, (one) => cents(one.listPrice) * Number(one.quantity)),
  );
  expect(cents(value)).toBe(sum(counted, ({ totalPrice }) => cents(totalPrice)));
  expect(cents(totals.discounts) + saved).toBe(0);
  expect(cents(totals.total)).toBe(cents(totals.items) + cents(totals.shipping) - saved);
  expect(cents(totals.total)).toBe(cents(value) + cents(totals.shipping) - afterLines);
  expect(discounts.filter(({ discount }) => discount <= 0)).toEqual([]);
  expect(cents(employee)).toBeLessThanOrEqual(BALANCE);
  expect(totals.total > 0).toBe(counted.length > 0);
}

/** Asking for a sub-cart also opens it on the phone that asks, so a third phone does this. */
async function checkSplit(watcher: Phone) {
  const split = await watcher.ask<ReturnType<typeof subCartsOf>>("GET /order/carts/sub-carts");
  for (const group of split.groups) {
    const form = await watcher.ask(`GET /order/carts/sub-carts/${group.groupId}`);
    checkAmounts(form);
    expect(form.totals.total).toBe(group.subtotal);
    expect(new Set(form.items.map(({ seller }) => seller))).toEqual(new Set([group.seller]));
    expect(group.reachesMinimum).toBe(group.subtotal >= group.purchaseMinimum);
  }
  const parent = await watcher.ask("GET /order/carts/parent");
  checkAmounts(parent);
  expect(cents(parent.totals.total)).toBe(sum(split.groups, ({ subtotal }) => cents(subtotal)));
  expect(split.globals).toEqual({ total: parent.totals.total, itemCount: parent.items.length });
  expect(parent.hasSplitCarts).toBe(split.groups.length > 1);
}

type Move = (phone: Phone, form: OrderForm, dice: Dice, wanted: Wanted) => Promise<unknown>;

const add: Move = async (phone, _, { oneOf, below }, wanted) => {
  const sku = below(3) ? oneOf(Object.values(samples)) : oneOf(allProducts())?.skus[0];
  if (!sku) return;
  const quantity = 1 + below(7);
  wanted[sku.id] = within(sku, (wanted[sku.id] ?? 0) + quantity);
  await phone.add(sku, quantity);
};

const change: Move = async (phone, { items }, { below }, wanted) => {
  const [index, quantity] = [below(items.length + 1), below(9)];
  const { id = "", seller = "1" } = items[index] ?? {};
  const sku = skuOf(id);
  if (sku && quantity > 0) wanted[id] = within(sku, quantity);
  else delete wanted[id];
  const body = { items: [{ index, quantity, seller }] };
  expect((await phone.send("PUT /order/carts/items", body)).status).toBe(id ? 200 : 400);
};

const clear: Move = (phone, { items }, { below }, wanted) => {
  const isAll = below(5) === 0;
  for (const { id, availability } of items) {
    if (isAll || availability !== "available") delete wanted[id];
  }
  return phone.ask(`DELETE /order/carts/items${isAll ? "" : "/unavailable"}`);
};

const open: Move = (phone, _, { oneOf }) =>
  phone.ask(
    `GET /order/carts/${oneOf(["parent", "sub-carts/cart-food", "sub-carts/cart-electro"])}`,
  );

const coupon: Move = (phone, _, { oneOf, below }) =>
  below(3)
    ? phone.send("POST /order/carts/coupons", { coupons: oneOf(CODES) })
    : phone.ask("DELETE /order/carts/coupons", { coupon: oneOf(CODES) });

const employee: Move = (phone) => phone.ask("POST /promotion/employee/discount/445566", {});

const chooseWindow: Move = async (phone, { shippingData }, { oneOf }) => {
  const window = oneOf(shippingData.logisticsInfo[0]?.slas[0]?.availableDeliveryWindows ?? []);
  if (window) await phone.ask("POST /order/carts/delivery-slot", window);
};

const keepBottles: Move = async (phone, _, { below }) => {
  type Products = { products: { id: string; quantity: number }[] };
  const { products } = await phone.ask<Products>("GET /order/returnables/products");
  const containers = products.map(({ id, quantity }) => ({
    cartItemID: id,
    itemQuantity: quantity,
    returnsContainers: below(4) === 0,
  }));
  if (containers.length > 0) await phone.ask("POST /order/returnables/containers", { containers });
};

const travel: Move = async (_phone, _form, { below }) => {
  setClock(new Date(now().getTime() + below(20) * 3_600_000));
  movePlace(MARIANA, {
    isSmallStore: below(4) === 0,
    salesChannel: below(4) ? "SCHEDULED" : "IMMEDIATE",
    channel: below(4) ? "delivery" : "pickup-in-point",
  });
};

const edits = [add, add, add, add, change, change, clear];
const moves = [...edits, open, coupon, coupon, employee, chooseWindow, keepBottles, travel];

test.each([1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12])(
  "two phones shop at random from seed %i, and every cent is accounted for",
  async (seed) => {
    const dice = diceOf(seed);
    const [one, other, watcher] = [phoneOf(MARIANA), phoneOf(MARIANA), phoneOf(MARIANA)];
    const wanted: Wanted = {};
    for (let step = 1; step <= 80; step++) {
      const phone = dice.below(2) ? one : other;
      const form = await phone.cart();
      checkAmounts(form);
      for (const item of form.items.filter(isDeposit)) {
        expect(Number(item.quantity)).toBe(wanted[item.id.replace("envase-", "")]);
      }
      await dice.oneOf(moves)?.(phone, form, dice, wanted);
      expect(cartHeldFor(MARIANA).quantities, `after step ${step}`).toEqual(wanted);
      if (step % 8 === 0) await checkSplit(watcher);
    }
  },
);
