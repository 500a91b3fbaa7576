import { expect, test } from "vitest";
import { chooseScenario, next } from "../sandbox/control";
import { openApp, pressBack } from "./shared/app";
import { MARIANA } from "./shared/signIn";

test("a forced update can't be closed, and comes back after the visit to the store", async () => {
  chooseScenario("force-update");
  const page = await openApp();
  const dialog = page.getByRole("dialog");
  await dialog.getByText("¡Hay una nueva versión!").waitFor();
  await pressBack(page);
  await page.keyboard.press("Escape");
  await page.touchscreen.tap(180, 20);
  await page.waitForTimeout(500);
  expect(await dialog.getByRole("button").count()).toBe(1);
  expect(await page.evaluate("norvaleTest.exits")).toEqual([]);

  await dialog.getByRole("button", { name: "Actualizar" }).click();
  await dialog.waitFor({ state: "detached" });
  expect(await page.evaluate("norvaleTest.opened")).toEqual([
    expect.stringContaining("/web/play/norvale"),
  ]);
  await page.evaluate("norvaleTest.appState('active')");
  await dialog.waitFor();
});

test("a dialog that comes later doesn't take a forced update away", async () => {
  const page = await openApp();
  const signInButton = page.getByRole("button", { name: "Iniciar sesión" });
  await signInButton.click();
  await page.getByLabel("DNI", { exact: true }).fill(MARIANA);
  await page.getByLabel("Contraseña Mi Norvale").fill("Equivocada1");
  next({ match: "POST /backend/app/auth/login", times: 1, delayMs: 1500 });
  await signInButton.click();
  chooseScenario("force-update");
  await page.evaluate("norvaleTest.appState('active')");
  const update = page.getByText("¡Hay una nueva versión!");
  await update.waitFor();
  await page.getByRole("button", { name: "Aceptar" }).click();
  await page.getByText("Contraseña incorrecta").waitFor({ state: "detached" });
  expect(await update.isVisible()).toBe(true);
});

test("a forced update that finds a dialog of the second host open can be answered", async () => {
  const page = await openApp({ path: "/galeria/ModalHost" });
  await page.getByRole("button", { name: "Eliminar la dirección" }).click();
  await page.getByRole("dialog").waitFor();
  chooseScenario("force-update");
  await page.evaluate("norvaleTest.appState('active')");
  await page.getByRole("button", { name: "Actualizar" }).click();
  await page.getByRole("dialog").waitFor({ state: "detached" });
});

test("a suggested update can be put off", async () => {
  chooseScenario("suggest-update");
  const page = await openApp();
  const dialog = page.getByRole("dialog");
  await dialog.waitFor();
  await pressBack(page);
  await dialog.waitFor({ state: "detached" });
});
