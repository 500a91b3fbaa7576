import type { Locator, Page } from "playwright-core";
import { expect, test } from "vitest";
import { openApp } from "./shared/app";
import { spotOn } from "./shared/doubleTap";

test("a card of the weekly favourite reacts where it offers something, once per press", async () => {
  const page = await openApp({ path: "/galeria/WeeklyFavourite" });
  const presses = async (state: string, text: string, which: "large" | "compact") => {
    const before = await count(page, "Toques");
    const found = page.getByRole("group", { name: state, exact: true }).getByText(text);
    await (which === "large" ? found.first() : found.last()).tap();
    return (await count(page, "Toques")) - before;
  };
  expect(await presses("Vigente", "Ver Detalle", "large")).toBe(1);
  expect(await presses("Vigente", "Tu Favorito de la semana", "large")).toBe(1);
  expect(await presses("Vigente", "Tu Favorito de la semana", "compact")).toBe(1);
  expect(await presses("Vencido", "Favorito semanal", "large")).toBe(0);
  expect(await presses("Vencido", "Elegir nuevo", "large")).toBe(1);
  expect(await presses("Vencido", "Tu Favorito venció", "compact")).toBe(0);
  expect(await presses("Vencido", "Elegir nuevo", "compact")).toBe(1);
  expect(await presses("Sin iniciar sesión", "100% en tu Producto Favorito", "compact")).toBe(1);
  const failed = page.getByRole("group", { name: "Con error" }).getByRole("button");
  expect(await failed.count()).toBe(2);
  for (const button of await failed.all()) expect(await button.isDisabled()).toBe(true);
});

test("a branch search runs from the keyboard and from the icon", async () => {
  const page = await openApp({ path: "/galeria/SearchAndBranch" });
  const name = "Ingresá la dirección de una sucursal";
  await page.getByRole("button", { name }).tap();
  expect(await count(page, "toques")).toBe(1);

  const field = page.getByRole("textbox", { name });
  await field.fill("Corrientes 1234");
  await page.getByRole("button", { name: "Buscar" }).tap();
  expect(await count(page, "Búsquedas")).toBe(1);
  await page.getByRole("button", { name: "Buscar" }).waitFor({ state: "detached" });
  await field.press("Enter");
  expect(await count(page, "Búsquedas")).toBe(2);
});

test("a branch's star is for people who are signed in, and does not choose the branch", async () => {
  const page = await openApp({ path: "/galeria/SearchAndBranch" });
  const stars = page.getByRole("checkbox", { name: "Sucursal favorita" });
  await page.getByRole("button", { name: /^Norvale Magno/ }).waitFor();
  expect(await stars.count()).toBe(0);

  await page.getByRole("button", { name: "Iniciar sesión" }).tap();
  await stars.nth(1).tap();
  await expect.poll(() => stars.nth(1).isChecked()).toBe(true);
  expect(await count(page, "toques")).toBe(0);
  expect(await stars.nth(2).isDisabled()).toBe(false);
  expect(await stars.nth(3).isDisabled(), "the one that is being saved").toBe(true);
});

test("an item of a shared list is renamed, ticked and deleted by those who may", async () => {
  const page = await openApp({ path: "/galeria/ListItem" });
  const list = page.getByRole("group", { name: "member" });
  const name = list.getByRole("textbox").first();
  await name.fill("Pan lactal");
  await name.press("Enter");
  await list.getByText(/guardado:\s+Pan lactal$/).waitFor();
  expect(await name.inputValue()).toBe("Pan lactal");

  const tick = list.getByRole("checkbox", { name: "Pan lactal" });
  await tick.tap();
  expect([await tick.isChecked(), await name.isEditable()]).toEqual([true, false]);
  await tick.tap();
  expect([await tick.isChecked(), await name.isEditable()]).toEqual([false, true]);

  const author = list.getByRole("img", { name: /^Juan Ignacio/ }).first();
  const lift = await touch(page, author);
  const tooltip = page.getByText("Juan Ignacio de la Santísima Trinidad Fernández", {
    exact: true,
  });
  await tooltip.waitFor();
  await lift();
  await tooltip.waitFor({ state: "detached" });

  expect(await list.getByRole("button", { name: /^Eliminar/ }).count()).toBe(2);
  const all = page.getByRole("group", { name: "admin" }).getByRole("button", { name: /^Eliminar/ });
  expect(await all.count()).toBe(5);
  await all.nth(1).tap();
  expect(await all.count()).toBe(4);
});

test("the steps follow a swipe to the nearest page and end on the last one", async () => {
  const page = await openApp({ path: "/galeria/Stepper" });
  const next = page.getByRole("button", { name: "Siguiente" });
  const step = (number: number) => page.getByRole("img", { name: `Paso ${number} de 3` }).waitFor();
  const pages = page.getByTestId("stepper-pages");
  const swipe = (share: number) =>
    pages.evaluate((list, left) => {
      list.scrollLeft = left;
    }, share * 360);

  await step(1);
  await swipe(0.6);
  await step(2);
  await swipe(1.4);
  await page.waitForTimeout(300);
  await step(2);

  await next.tap();
  await step(3);
  expect(await count(page, "Finales")).toBe(0);
  await next.tap();
  expect(await count(page, "Finales")).toBe(1);
  await step(3);
});

async function count(page: Page, word: string): Promise<number> {
  const text = await page.getByText(new RegExp(`${word}: \\d`)).innerText();
  return Number(new RegExp(`${word}: (\\d+)`).exec(text)?.[1]);
}

async function touch(page: Page, element: Locator) {
  const touchPoints = [await spotOn(element)];
  const browser = await page.context().newCDPSession(page);
  await browser.send("Input.dispatchTouchEvent", { type: "touchStart", touchPoints });
  return () => browser.send("Input.dispatchTouchEvent", { type: "touchEnd", touchPoints: [] });
}
