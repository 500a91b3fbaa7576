import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { openApp, pressBack } from "./shared/app";
import { button } from "./shared/screen";

const patience = { timeout: 10_000 };

test("a button tells of each tap, unless it is disabled", async () => {
  const page = await openApp({ path: "/galeria/NvlButtons" });
  const buttons = page.getByRole("button", { name: "ghost", exact: true });
  await buttons.first().tap();
  await page.getByText("Toques: 1").waitFor();
  await buttons.last().tap({ force: true });
  await buttons.first().tap();
  await page.getByText("Toques: 2").waitFor();
});

test("a field takes the focus from its label, and a disabled one never does", async () => {
  const page = await openApp({ path: "/galeria/FieldsAndToggles" });
  await page.getByText("Con contador").tap();
  await page.keyboard.type("dos palabras");
  await page.getByText("12/250").first().waitFor();
  expect(await page.getByRole("textbox", { name: "Con contador" }).inputValue()).toBe(
    "dos palabras",
  );

  await page.getByText("Desactivado").first().tap();
  await page.keyboard.type("!");
  expect(await page.getByRole("textbox", { name: "Desactivado" }).inputValue()).toBe(
    "No se puede cambiar",
  );
});

test("checkbox, radio button and switch turn with a tap, unless they are disabled", async () => {
  const page = await openApp({ path: "/galeria/FieldsAndToggles" });
  for (const role of ["checkbox", "radio", "switch"] as const) {
    const toggle = page.getByRole(role, { name: role });
    const disabled = page.getByRole(role, { name: "Desactivado" });
    const wasOn = await toggle.isChecked();
    await disabled.tap({ force: true });
    expect(await toggle.isChecked()).toBe(wasOn);
    await toggle.tap();
    await expect.poll(() => toggle.isChecked(), patience).toBe(!wasOn);
  }
});

test("an accordion keeps one text open, and its links open without closing it", async () => {
  const page = await openApp({ path: "/galeria/Accordion" });
  const question = button(page, "¿Cómo uso un cupón?");
  const other = button(page, "Un título largo que ocupa más de un renglón");
  await other.tap();
  await question.tap();
  await expect.poll(() => other.getAttribute("aria-expanded"), patience).toBe("false");

  await page.getByRole("link", { name: "www.norvale.com.ar/ayuda" }).first().tap();
  await expect
    .poll(() => page.evaluate("norvaleTest.opened"), patience)
    .toEqual(["https://www.norvale.com.ar/ayuda"]);
  expect(await question.getAttribute("aria-expanded")).toBe("true");

  await other.tap();
  await page.getByText("No acumulable con otras promociones.").tap();
  await expect.poll(() => other.getAttribute("aria-expanded"), patience).toBe("false");
});

test("a sheet closes by its backdrop, its cross, the back button and the finger", async () => {
  const page = await openApp({ path: "/galeria/ChipsAndSheet" });
  const title = page.getByRole("dialog").getByText("Correo de compra online");
  const ways = [
    () => page.touchscreen.tap(180, 70),
    () => button(page, "Cerrar").tap(),
    () => pressBack(page),
    () => pullDown(page, title),
  ];
  for (const [times, close] of ways.entries()) {
    await page.getByText(`Cierres: ${times}`).waitFor();
    await button(page, "Abrir").tap();
    await expect.poll(async () => (await title.boundingBox())?.y, patience).toBeLessThan(520);
    await title.tap({ trial: true });
    await close();
    await page.getByText(`Cierres: ${times + 1}`).waitFor();
  }
});

async function pullDown(page: Page, handle: ReturnType<Page["getByRole"]>) {
  const box = await handle.boundingBox();
  const browser = await page.context().newCDPSession(page);
  await browser.send("Input.synthesizeScrollGesture", {
    x: 180,
    y: (box?.y ?? 0) + 10,
    yDistance: 250,
    speed: 1200,
    gestureSourceType: "touch",
    preventFling: true,
  });
}

test("a section slides open over another, a category shows what it holds", async () => {
  const page = await openApp({ path: "/galeria/Collapsibles" });
  await button(page, "Vinos").tap();
  await page.getByText("Elegiste: Vinos").waitFor();
  await button(page, "Bebidas").tap();
  await button(page, "Vinos").waitFor({ state: "detached" });

  const online = page.getByRole("button", { name: "Compra online" });
  await online.tap();
  await expect.poll(() => button(page, "Cupones").getAttribute("aria-expanded")).toBe("false");
  expect(await online.getAttribute("aria-expanded")).toBe("true");
});

test("an empty state gives way to its screen part by part", async () => {
  const page = await openApp({ path: "/galeria/EmptyStates" });
  await page.getByRole("heading", { name: "No pudimos cargar la lista" }).waitFor();
  expect(await page.getByText("Volvé a intentarlo mas tarde").count()).toBe(5);
  expect(await page.getByRole("heading", { name: "Ups... tuvimos un problema" }).count()).toBe(3);

  await button(page, "Finalizar").first().tap();
  await page.getByText("Último botón: segundo").waitFor();
});
