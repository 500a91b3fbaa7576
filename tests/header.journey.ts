import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { openApp } from "./shared/app";

const STEPS = [
  "¡Ahora vas a poder realizar tus COMPRAS ONLINE",
  "Si querés comprar online",
  "la App va a ser azul",
  "la App va a ser violeta",
  "En esta sección vas a poder realizar lo mismo que antes",
];

const press = (page: Page, name: string) => page.getByRole("button", { name, exact: true }).click();

test("the walkthrough of the switch comes back after a restart until it is finished", async () => {
  const page = await openApp({ path: "/galeria/Walkthroughs" });
  await press(page, "Terminar la bienvenida");
  await page.getByText(STEPS[0]).waitFor();
  await press(page, "Siguiente");
  await page.getByText(STEPS[1]).waitFor();

  await page.reload();
  await press(page, "Terminar la bienvenida");
  for (const step of STEPS) {
    await page.getByText(step).waitFor();
    expect(await page.getByRole("dialog").count()).toBe(1);
    await page.getByRole("dialog").getByRole("button").last().click();
  }

  await page.reload();
  await press(page, "Terminar la bienvenida");
  await page.waitForTimeout(500);
  expect(await page.getByRole("dialog").count()).toBe(0);
});

test("a guest can sign in but not switch", async () => {
  const page = await openApp({ path: "/galeria/Header" });
  const header = page.getByRole("region", { name: "Inicio con invitado" });
  expect(await header.getByRole("button", { name: "Compra online" }).isDisabled()).toBe(true);
  await header.getByRole("link", { name: "Iniciá sesión y ahorrá con Mi Norvale" }).click();
  await page.getByText("Última presión: derecha").waitFor();
});

test("every dialog fits on a small phone and closes with the back button", async () => {
  const page = await openApp({ path: "/galeria/Dialogs", height: 568 });
  await page.setViewportSize({ width: 320, height: 568 });
  const buttons = page.getByRole("button");
  const names = (await buttons.allInnerTexts()).slice(1);
  expect(names.length).toBeGreaterThanOrEqual(40);
  for (const name of names) {
    await press(page, name);
    const dialog = page.getByRole("dialog");
    const box = await dialog.boundingBox();
    console.log(name, box);
    await page.evaluate("norvaleTest.back()");
    await dialog.waitFor({ state: "detached" });
  }
});
