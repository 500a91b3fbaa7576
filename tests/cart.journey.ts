import type { Locator, Page } from "playwright-core";
import { expect, test } from "vitest";
import { cartHeldFor } from "../sandbox/cart/byHand";
import { allProducts } from "../sandbox/catalog/catalog";
import { calls, hold } from "../sandbox/control";
import { openApp, pressBack } from "./shared/app";
import { expectAccessible } from "./shared/axe";
import { openSignedIn } from "./shared/shop";
import { MARIANA } from "./shared/signIn";
import { swipe } from "./shared/swipe";

const PATIENCE = { timeout: 30_000 };
const held = () => cartHeldFor(MARIANA).quantities;

async function plainProducts(page: Page) {
  const rows = page.getByTestId(/^product-/);
  await rows.first().waitFor();
  const listed = await rows.evaluateAll((all) => all.map((row) => row.dataset.testid));
  return allProducts()
    .filter((one) => one.group === "food" && one.unit === "un" && !one.isReturnable)
    .filter((one) => !one.minQuantity && !one.maxQuantity)
    .flatMap(({ skus }) => skus)
    .filter(({ id, stock }) => stock > 10 && listed.includes(`product-${id}`))
    .map(({ id }) => ({ id, row: page.getByTestId(`product-${id}`) }));
}

const key = (row: Locator, name: string) => row.getByRole("button", { name });

async function figureOf(row: Locator): Promise<number> {
  const [figure = "0"] = await row.locator("[aria-live]").allTextContents();
  return Number(figure);
}

/** The new quantity must show at once, so this function doesn't wait for it. */
async function press(row: Locator, name: string, figure: number) {
  await key(row, name).click();
  expect(await figureOf(row)).toBe(figure);
}

test("on a slow network every figure follows the finger, and a refusal puts back only its own", async () => {
  const page = await openSignedIn(MARIANA, { path: "/galeria/CartPresses" });
  const [kept, refused, removed] = await plainProducts(page);
  if (!kept || !refused || !removed) throw new Error("The list lacks plain products");
  await press(removed.row, "Agregar", 1);
  await press(removed.row, "Sumar", 2);
  await expect.poll(held, PATIENCE).toEqual({ [removed.id]: 2 });

  const refuse = hold("POST /carts/items", { status: 500 });
  const answerAdd = hold("POST /carts/items");
  const answerSteps = hold("PUT /carts/items", { times: "always" });
  await press(refused.row, "Agregar", 1);
  await press(kept.row, "Agregar", 1);
  for (const figure of [2, 3, 4, 5]) await press(kept.row, "Sumar", figure);
  await press(kept.row, "Restar", 4);
  await press(removed.row, "Restar", 1);
  await press(removed.row, "Quitar", 0);

  const notice = page.getByRole("alert").filter({ hasText: "Algo falló" });
  await refuse();
  await notice.waitFor();
  const figures = () => Promise.all([kept, refused, removed].map(({ row }) => figureOf(row)));
  expect(await figures()).toEqual([4, 0, 0]);
  await notice.waitFor({ state: "detached" });
  await Promise.all([answerAdd(), answerSteps()]);
  await expect.poll(held, PATIENCE).toEqual({ [kept.id]: 4 });
  expect(await figures()).toEqual([4, 0, 0]);
  expect(await notice.count()).toBe(0);

  const logged = () =>
    page.evaluate(`norvaleTest.events
      .filter(({ name }) => name.endsWith("_cart"))
      .map(({ name, params }) => [name, params.items[0].sku_id, params.items[0].quantity])`);
  await expect.poll(logged, PATIENCE).toEqual([
    ["add_to_cart", removed.id, 1],
    ["add_to_cart", kept.id, 1],
    ["remove_from_cart", removed.id, expect.any(Number)],
  ]);
});

test("a reload in the middle shows what the shop holds, and the cart goes on from there", async () => {
  const page = await openSignedIn(MARIANA, { path: "/galeria/CartPresses" });
  const [arrived, lost] = await plainProducts(page);
  if (!arrived || !lost) throw new Error("The list lacks plain products");
  await press(arrived.row, "Agregar", 1);
  await press(arrived.row, "Sumar", 2);
  await expect.poll(held, PATIENCE).toEqual({ [arrived.id]: 2 });

  hold("POST /carts/items");
  await press(lost.row, "Agregar", 1);
  const adds = () => calls().filter(({ method, path }) => method === "POST" && /items$/.test(path));
  await expect.poll(adds, PATIENCE).toHaveLength(2);
  await page.reload();
  await lost.row.waitFor();
  expect([await figureOf(arrived.row), await figureOf(lost.row)]).toEqual([2, 0]);
  await press(arrived.row, "Sumar", 3);
  await expect.poll(held, PATIENCE).toEqual({ [arrived.id]: 3 });
});

test("a row is stepped by weight, swiped open, swiped away and brought back", async () => {
  const page = await openApp({ path: "/galeria/CartParts" });
  const button = (name: string) => page.getByRole("button", { name }).first();
  await page.getByText("0.75 KG").waitFor();
  await button("Sumar una unidad Jamón cocido").tap();
  await page.getByText("1 KG", { exact: true }).waitFor();
  await page.getByText("Máximo permitido").waitFor();
  expect(await button("Sumar una unidad Jamón cocido").count()).toBe(0);
  await expectAccessible(page, "the cart's parts");

  const milk = page.getByText("Leche entera 1 L");
  const left = async () => Math.round((await milk.boundingBox())?.x ?? 0);
  const closed = await left();
  await swipe(page, milk, -135);
  await expect.poll(left, PATIENCE).toBe(closed - 100);
  await swipe(page, milk, -220);
  await page.getByText("Producto eliminado").waitFor();
  await button("Deshacer").tap();
  await expect.poll(left, PATIENCE).toBe(closed);

  const top = async () => (await milk.boundingBox())?.y ?? 0;
  const unscrolled = await top();
  await swipe(page, page.getByText("Jamón cocido"), 0, -150);
  await expect.poll(top, PATIENCE).toBeLessThan(unscrolled);

  await button("Máximo de productos").click();
  const notice = page.getByText("permite hasta 25 unidades");
  await notice.waitFor();
  await pressBack(page);
  await notice.waitFor({ state: "detached" });
});
