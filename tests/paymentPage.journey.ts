import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { cartHeldFor, fillCart } from "../sandbox/cart/byHand";
import { samples } from "../sandbox/catalog/samples";
import { openSession } from "../sandbox/commerce";
import { advanceOrder, paymentsMade } from "../sandbox/orders/byHand";
import { personWith } from "../sandbox/people";
import { openApp } from "./shared/app";
import { expectAccessible } from "./shared/axe";
import { BLANK_PAGE } from "./shared/rememberSignIn";
import { FEDERICO, MARIANA } from "./shared/signIn";

function customer(page: Page, dni: string) {
  const person = personWith(dni);
  if (!person) throw new Error(`Nobody has the DNI ${dni}`);
  const { origin } = new URL(page.url());
  const headers = { "x-customer-session": openSession(person, origin).token };
  return (path: string, data?: object) =>
    page.request.fetch(`/commerce/v1/order/${path}`, {
      headers,
      data,
      method: data ? "POST" : "GET",
    });
}

async function atTheTill() {
  const page = await openApp({ path: BLANK_PAGE });
  fillCart(MARIANA, { [samples.electro.id]: 1 });
  const call = customer(page, MARIANA);
  const link = async (): Promise<string> =>
    (await (await call("checkout/payment/start")).json()).redirectUrl;
  return { page, call, link };
}

const pay = (page: Pick<Page, "getByRole">) =>
  page.getByRole("button", { name: /^Pagar \$/ }).click();

test("a cart is charged once, however many pages are open, and becomes an order", async () => {
  const { page, call, link } = await atTheTill();
  const [stale, twin] = [await page.context().newPage(), await page.context().newPage()];
  await stale.goto(await link());
  fillCart(MARIANA, { [samples.electro.id]: 1 });
  const { total } = cartHeldFor(MARIANA);
  await twin.goto(await link());
  await page.goto(await link());
  await expectAccessible(page, "the payment page");

  await pay(stale);
  await stale.getByText("El pago no se completó").waitFor();
  await page.getByLabel("Cuotas").selectOption("3");
  for (const one of [page, twin]) {
    await pay(one);
    await one.getByText("¡Pago aprobado!").waitFor();
  }
  const number = new URL(page.url()).searchParams.get("og");
  const orderId = `${number}-01`;
  expect(paymentsMade()).toMatchObject([{ orderId, total, installments: 3 }]);
  expect(cartHeldFor(MARIANA).quantities).toEqual({});

  expect(await (await call(`checkout/payment/success/${number}`)).json()).toMatchObject({
    orderDetail: { orderId, totalValue: total, items: [{ quantity: 2 }] },
    subCarts: { groups: [] },
  });
  const [newest] = await (await call("tracking/orders/overview")).json();
  expect(newest).toMatchObject({ trackingType: "DELIVERY_SCHEDULED_ELECTRO", order: { orderId } });
  expect((await customer(page, FEDERICO)(`orders/${orderId}`)).status()).toBe(404);

  advanceOrder(orderId);
  advanceOrder(orderId);
  expect((await call(`orders/${orderId}/cancel`, {})).status()).toBe(409);
});

test("in a frame the page asks its parent; a rejection costs nothing and the wallet leads back", async () => {
  const { page, call, link } = await atTheTill();
  const address = await link();
  const heard = () => page.evaluate<{ navigate?: string }[]>("heard");
  const lastWish = async () => (await heard()).at(-1)?.navigate;
  await page.evaluate(`heard = []; onmessage = ({ data }) => heard.push(data);
    document.body.innerHTML = '<iframe width="340" height="700" src="${address}"></iframe>'`);
  const frame = page.frameLocator("iframe");
  await expect.poll(heard).toEqual([{ loaded: address }]);

  await frame.getByLabel("Sin saldo").check();
  await pay(frame);
  await expect.poll(lastWish).toMatch(/\/checkout\/gatewayCallback\/\d+\/rejected$/);
  expect(paymentsMade()).toEqual([]);
  await frame.getByRole("link", { name: "Abrir la app de la billetera" }).click();
  await expect.poll(lastWish).toMatch(/^mercadopago:\/\//);
  await frame.getByRole("link", { name: "Pagar con billetera virtual" }).click();
  await expect.poll(lastWish).toMatch(/^http:\/\/127\.0\.0\.1:\d+\/billetera\/checkout/);

  await page.goto(String(await lastWish()));
  await pay(page);
  await page.waitForURL(/^http:\/\/localhost:\d+\/checkout\/gatewayCallback\/\d+\/approved$/);
  const [{ orderId } = { orderId: "" }] = paymentsMade();
  expect((await call(`orders/${orderId}/cancel`, { reason: "Me arrepentí" })).status()).toBe(204);
  expect(paymentsMade()).toMatchObject([{ status: "CANCELED", cancelReason: "Me arrepentí" }]);
});

test("the control paths place an order and move it", async () => {
  const page = await openApp({ path: BLANK_PAGE });
  const control = (path: string, data = {}) =>
    page.request.post(`/control/orders${path}`, { data });
  const place = async (): Promise<string> =>
    (await (await control("", { dni: MARIANA, kind: "DELIVERY_IMMEDIATE" })).json()).orderId;

  for (const [change, body, trackingStatus] of [
    ["advance", {}, "ORDER_IN_PROCESS"],
    ["delay", { minutes: 30 }, "ORDER_RECEIVED"],
    ["fail", {}, "ERROR"],
    ["cancel", {}, "CANCELED"],
  ] as const) {
    const orderId = await place();
    expect((await control(`/${orderId}/${change}`, body)).status()).toBe(200);
    expect(await (await customer(page, MARIANA)("tracking/orders/overview")).json()).toContainEqual(
      expect.objectContaining({ trackingStatus, order: expect.objectContaining({ orderId }) }),
    );
  }
  expect((await control("", { dni: MARIANA, kind: "BY_DRONE" })).status()).toBe(400);
  expect((await control("/0/advance")).status()).toBe(404);
  expect(await (await page.request.get("/control/payments")).json()).toEqual([]);
});
