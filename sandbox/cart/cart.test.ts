// @vitest-environment node
import { expect, test } from "vitest";
import { samples } from "../catalog/samples";
import { setClock } from "../clock";
import { reset } from "../control";
import { cartHeldFor, fillCart, movePlace } from "./byHand";
import { centsOf, percentOf } from "./cents";
import { checkoutOf, takeOutPaid } from "./checkout";
import type { OrderForm } from "./orderForm";
import type { DeliveryPlace } from "./place";
import { FEDERICO, GRACIELA, MARIANA, phoneOf } from "./testShop";

const { plain, dearFood, electro, outsideSeller, largeStoresOnly, returnable } = samples;
const FOOD_CART = "GET /order/carts/sub-carts/cart-food";
const REORDER = "POST /order/carts/sub-carts/reorder/last";
const BALANCE = "GET /promotion/employee/discount/remaining/445566";

const idsOf = ({ items }: OrderForm) => items.map(({ id }) => id);
const windowsOf = ({ shippingData }: OrderForm) =>
  shippingData.logisticsInfo[0]?.slas[0]?.availableDeliveryWindows ?? [];

const adding = (...items: object[]) => ({ salesChannel: "SCHEDULED", items });
const milk = { id: plain.id, quantity: 1, seller: "1" };
const first = { index: 0, quantity: 5, seller: "1" };

test.each([
  ["POST /order/cart/items", adding(milk), 404],
  ["PATCH /order/carts/items", { items: [first] }, 404],
  ["POST /order/carts/items", { items: [milk] }, 400],
  ["POST /order/carts/items", adding({ ...milk, quantity: "1" }), 400],
  ["POST /order/carts/items", adding({ ...milk, quantity: 0.5 }), 400],
  ["POST /order/carts/items", adding({ ...milk, name: "Leche" }), 400],
  ["POST /order/carts/items", adding(milk, { ...milk, id: outsideSeller.id }), 400],
  ["POST /order/carts/items", adding(milk, { ...milk, id: "0" }), 404],
  ["PUT /order/carts/items", { items: [first, { ...first, index: 1 }] }, 400],
  ["PUT /order/carts/items", { items: [{ ...first, quantity: -1 }] }, 400],
  ["POST /order/carts/items/preferences", { ean: "1", preferences: "Azul" }, 404],
  ["GET /order/carts/sub-carts/food", undefined, 404],
  ["POST /order/carts/coupons", { coupon: "AHORRO10" }, 400],
  ["POST /order/carts/coupons", { coupons: "REGALO" }, 400],
  ["DELETE /order/carts/coupons", undefined, 400],
  ["POST /order/carts/replacement/preference", { replacementPreference: "CALL_ME" }, 400],
  ["POST /order/carts/authorized/recipient", { id: "1", firstName: "Horacio" }, 400],
  ["POST /promotion/employee/discount/111111", {}, 400],
])("%s with %j is refused and changes nothing", async (call, body, status) => {
  const phone = phoneOf(MARIANA);
  const before = await phone.add(plain);
  expect((await phone.send(call, body)).status).toBe(status);
  expect(await phone.cart()).toEqual(before);
});

test("the cart is the customer's, the open sub-cart each phone's own; a reset forgets both, not the sign-in", async () => {
  const [one, other] = [phoneOf(MARIANA), phoneOf(MARIANA)];
  await one.add(electro);
  expect((await other.add(plain)).hasSplitCarts).toBe(true);
  expect(idsOf(await one.ask(FOOD_CART))).toEqual([plain.id]);

  await one.ask("PUT /order/carts/items", { items: [first] });
  expect(cartHeldFor(MARIANA).quantities).toEqual({ [electro.id]: 1, [plain.id]: 5 });
  await one.ask("DELETE /order/carts/items");
  expect(idsOf(await other.cart())).toEqual([electro.id]);
  expect(idsOf(await one.add(outsideSeller))).toEqual([electro.id, outsideSeller.id]);
  expect(idsOf(await phoneOf(GRACIELA).cart())).toEqual([]);

  reset();
  expect(idsOf(await one.cart())).toEqual([]);
  expect((await one.send("GET /order/carts/user-id")).status).toBe(200);
});

const [YES, NONE, FAR] = ["available", "withoutStock", "cannotBeDelivered"];

test.each<[Partial<DeliveryPlace>, string[]]>([
  [{}, [YES, YES, YES, YES]],
  [{ channel: "pickup-in-point" }, [YES, YES, YES, FAR]],
  [{ salesChannel: "IMMEDIATE" }, [YES, YES, FAR, FAR]],
  [{ isSmallStore: true }, [YES, NONE, FAR, FAR]],
])("moving to %j leaves the lines %j", async (place, availabilities) => {
  const phone = phoneOf(MARIANA);
  for (const sku of [plain, largeStoresOnly, electro, outsideSeller]) await phone.add(sku);
  movePlace(MARIANA, place);
  const { items, requiresDeliveryChange } = await phone.cart();
  expect(items.map(({ availability }) => availability)).toEqual(availabilities);
  expect(requiresDeliveryChange).toBe(availabilities.includes(FAR));
  expect((await phone.ask(FOOD_CART)).requiresDeliveryChange).toBe(false);
});

test("without a place there is a cart, but no sub-cart", async () => {
  const phone = phoneOf(FEDERICO);
  expect((await phone.add(plain)).shippingAddresses).toEqual([]);
  expect(await phone.send(FOOD_CART)).toMatchObject({
    status: 400,
    answer: { errors: [{ alternative_code: "cart-clone-service.clone-region-data.error" }] },
  });
});

test("shipping is the chosen window's for as long as that is offered", async () => {
  const phone = phoneOf(MARIANA);
  const form = await phone.add(plain);
  const windows = windowsOf(form);
  const [soonest] = windows;
  const starts = (day: string) => windows.filter(({ startDate }) => startDate.startsWith(day));
  expect(soonest?.startDate).toBe("2026-03-06T15:00:00-03:00");
  expect([starts("2026-03-07").length, starts("2026-03-08").length]).toEqual([4, 2]);
  expect(form.totals.shipping).toBe(3499);

  const SLOT = "POST /order/carts/delivery-slot";
  expect((await phone.send(SLOT, { ...soonest, price: 0 })).status).toBe(400);
  expect((await phone.ask(SLOT, soonest)).totals.shipping).toBe(3999);
  setClock("2026-03-06T13:30:00-03:00");
  expect((await phone.cart()).totals.shipping).toBe(3499);
  expect((await phone.send(SLOT, soonest)).status).toBe(400);
});

test("quick delivery takes 24 units, a weighed line as one, from 8 to 20", async () => {
  const phone = phoneOf(MARIANA);
  movePlace(MARIANA, { salesChannel: "IMMEDIATE" });
  await phone.add(samples.byWeight, 6);
  expect((await phone.add(plain, 23)).maximumQuantityQuickCommerceReached).toBe(false);
  expect(await phone.add(plain)).toMatchObject({
    maximumQuantityQuickCommerceReached: true,
    requiresDeliveryChange: false,
  });
  setClock("2026-03-06T20:00:00-03:00");
  expect((await phone.cart()).requiresDeliveryChange).toBe(true);
});

test("coupons and the employee's discount come off one after another, never off a deposit", async () => {
  const phone = phoneOf(MARIANA);
  await phone.add(returnable, 2);
  const containers = [{ cartItemID: returnable.id, itemQuantity: 2, returnsContainers: false }];
  await phone.ask("POST /order/returnables/containers", { containers });
  for (const coupons of ["ahorro10", "SINEFECTO", "ENVIOGRATIS", "AHORRO10"]) {
    await phone.ask("POST /order/carts/coupons", { coupons });
  }
  const form = await phone.ask("POST /promotion/employee/discount/445566", {});

  const [beer, deposit] = form.items;
  const goods = centsOf(beer?.totalPrice ?? 0);
  expect(form.marketingData.coupon).toBe("AHORRO10,SINEFECTO,ENVIOGRATIS");
  expect(form.discountSummary.coupons).toMatchObject([
    { couponKey: "AHORRO10", couponType: "UNKNOWN", discount: percentOf(goods, 10) / 100 },
    { couponKey: "ENVIOGRATIS", couponType: "FREE_SHIPPING", discount: 3499 },
  ]);
  expect(Object.values(deposit?.productCategories ?? {})[1]).toBe("Envases");
  expect(form.totals.total).toBeCloseTo((goods * 0.81) / 100 + 2 * 950, 1);

  const items = [{ index: 1, quantity: 0, seller: "1" }];
  expect(idsOf(await phone.ask("PUT /order/carts/items", { items }))).toEqual([returnable.id]);
});

test("the last purchase comes back once, with what the store carries", async () => {
  const body = { groupId: "cart-food" };
  expect((await phoneOf(GRACIELA).send(REORDER, body)).status).toBe(404);

  const phone = phoneOf(MARIANA);
  movePlace(MARIANA, { isSmallStore: true });
  const form = await phone.ask(REORDER, body);
  expect(form.id).toBe("cart-food");
  expect(idsOf(form)).toContain(plain.id);
  expect(idsOf(form)).not.toContain(largeStoresOnly.id);
  expect(await phone.ask(REORDER, body)).toEqual(form);
});

test("paying takes out what was paid, spends its discounts and makes it the last purchase", async () => {
  const phone = phoneOf(GRACIELA);
  const pay = () => checkoutOf(phone.session);
  fillCart(GRACIELA, { [plain.id]: 1, [electro.id]: 1 });
  expect(pay).toThrow("one by one");
  const [window] = windowsOf(await phone.ask(FOOD_CART));
  expect(pay).toThrow("minimum");
  await phone.add(dearFood);
  expect(pay).toThrow("window");
  await phone.ask("POST /order/carts/delivery-slot", window);
  await phone.ask("POST /promotion/employee/discount/445566", {});
  await phone.ask("POST /order/carts/coupons", { coupons: "VISA15" });
  const form = await phone.ask("POST /order/carts/coupons", { coupons: "BIENVENIDA" });

  const checkout = pay();
  expect(checkout).toMatchObject({ window, totals: form.totals, items: form.items });
  fillCart(GRACIELA, { [plain.id]: 2 });
  takeOutPaid(phone.person, checkout);
  expect(cartHeldFor(GRACIELA)).toMatchObject({ coupons: ["VISA15"] });
  expect(cartHeldFor(GRACIELA).quantities).toEqual({ [plain.id]: 2, [electro.id]: 1 });
  expect((await phone.cart()).mainCartId).toBeUndefined();

  const spent = form.discountSummary.promotions.at(-1)?.discount ?? 0;
  const left = (centsOf(85_400.5) - centsOf(spent)) / 100;
  expect(await phone.ask(BALANCE)).toEqual({ remainingEmployeeDiscount: left });
  expect(idsOf(await phone.ask(REORDER, { groupId: "cart-food" }))).toEqual([
    plain.id,
    dearFood.id,
  ]);
});
