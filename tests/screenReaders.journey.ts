import { expect, test } from "vitest";
import { openApp } from "./shared/app";
import { expectAccessible } from "./shared/axe";
import { FEDERICO, signIn } from "./shared/signIn";

test("no page of the gallery bars a screen reader", { timeout: 300_000 }, async () => {
  const page = await openApp({ path: "/galeria" });
  await page.getByRole("link").first().waitFor();
  for (const name of await page.getByRole("link").allInnerTexts()) {
    await page.getByRole("link", { name, exact: true }).click();
    const back = page.getByRole("button", { name: `‹ ${name}` });
    await back.waitFor();
    await expectAccessible(page, name);
    await back.dispatchEvent("click");
  }
});

test("nor do the way in, a dialog and a sheet, which have names", async () => {
  const page = await openApp();
  const press = (name: string) => page.getByRole("button", { name, exact: true }).click();
  await page.getByText("¿Ya sos Mi Norvale?").waitFor();
  await expectAccessible(page, "the welcome screen");
  expect(await page.getByRole("heading").allInnerTexts()).toEqual(["¡Hola!"]);
  await press("Iniciar sesión");
  await page.getByLabel("DNI", { exact: true }).waitFor();
  await expectAccessible(page, "the login");
  await page.getByRole("button", { name: /Olvid/ }).click();
  await page.getByRole("dialog", { name: /contraseña/i }).waitFor();
  await expectAccessible(page, "a dialog");
  await press("Cerrar");

  await page.evaluate(`localStorage.setItem("WelcomeScreen", '"true"')`);
  await signIn(page, FEDERICO);
  await press("Omitir");
  await page.getByRole("button", { name: "Sucursales", pressed: true }).waitFor();
  await expectAccessible(page, "the home");
  await press("Compra online");
  await page.getByRole("dialog", { name: "Confirmá tu email de compra" }).waitFor();
  await expectAccessible(page, "a sheet");
});
