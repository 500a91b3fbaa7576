import type { Page } from "playwright-core";
import sharp from "sharp";
import { expect, test } from "vitest";
import { dailyTokensOf, employeeAccounts } from "../sandbox/cart/employee";
import { setClock } from "../sandbox/clock";
import { next } from "../sandbox/control";
import { sendPush } from "../sandbox/push";
import { pressBack } from "./shared/app";
import { expectAccessible } from "./shared/axe";
import { readCodes } from "./shared/qr";
import { openSignedIn } from "./shared/shop";
import { FEDERICO, logOut, MARIANA, openMenuRow } from "./shared/signIn";
import { button, callsOf, eventsOf, onHome } from "./shared/storeHome";
import { swipe } from "./shared/swipe";

const GRACIELA = "25666777";
const CONFIRM = "Confirmar favorito de la semana";

const see = (page: Page, text: string | RegExp) =>
  page.getByText(text).filter({ visible: true }).first().waitFor();
const followLink = (page: Page) =>
  page.evaluate('norvaleTest.link(location.origin + "/favorito-del-mes")');
const activations = () => callsOf("/favorite/user", "POST");

async function setClocks(page: Page, time: string) {
  setClock(time);
  await page.clock.setSystemTime(time);
}

test("a favourite chosen late on Sunday counts until midnight, and Monday offers a new one", async () => {
  const sunday = "2025-05-18T23:30:00-03:00";
  setClock(sunday);
  const page = await openSignedIn(MARIANA);
  await see(page, "Venció el 11/05/25");
  await setClocks(page, sunday);
  await button(page, "Elegir nuevo").click();
  await see(page, "¡Volvelo a elegir!");
  await expectAccessible(page, "the choice");
  await button(page, "Elegir Gaseosas").click();
  await see(page, "18/05/25");
  await expectAccessible(page, "the detail");

  await button(page, "Activar producto").click();
  await button(page, "Cancelar").click();
  await button(page, CONFIRM).waitFor({ state: "detached" });
  expect(activations()).toEqual([]);
  expect(await eventsOf(page)).not.toContain("favorito_semanal_activacion");

  next({ match: "POST /backend/app/favorite/user", times: 1, delayMs: 500 });
  await button(page, "Activar producto").click();
  await button(page, CONFIRM).dblclick();
  await see(page, "se activó exitosamente");
  expect(activations()).toHaveLength(1);
  await pressBack(page);
  await onHome(page);
  await button(page, "Ver Detalle").click();
  await see(page, "Producto activado el 18/05/2025");
  await see(page, `Para el DNI ${MARIANA}`);
  await see(page, "$6000");
  await expectAccessible(page, "the balance");

  await setClocks(page, "2025-05-19T00:05:00-03:00");
  sendPush({ section: "FavoriteCategories" }, "opened");
  await button(page, "Ver todas las categorías").click();
  await button(page, "Limpieza").click();
  await button(page, "Papeles").click();
  await see(page, "25/05/25");
  await button(page, "Activar producto").click();
  await button(page, CONFIRM).click();
  await button(page, "Finalizar").click();
  await see(page, "Vto. 25/05/25");
  await page.getByRole("tab", { name: "Menú" }).click();
  await button(page, /Tu Favorito de la semana.*Papeles/).click();
  await see(page, "$5000");
});

test("nobody is called back to a choice that ends after they left, and the home knows of it", async () => {
  const page = await openSignedIn(FEDERICO);
  await button(page, "Elegir producto favorito").click();
  await button(page, "Ver todas las categorías").click();
  await button(page, "Limpieza").click();
  await button(page, "Papeles").click();
  next({ match: "POST /backend/app/favorite/user", times: 1, delayMs: 2000 });
  await button(page, "Activar producto").click();
  await button(page, CONFIRM).click();
  await button(page, CONFIRM).waitFor({ state: "detached" });
  sendPush({ section: "Savings" }, "opened");
  await see(page, "Lo que compraste");
  await expect.poll(() => activations()[0]?.status, { timeout: 10_000 }).toBe(200);
  await page.waitForTimeout(500);
  await see(page, "Lo que compraste");
  await pressBack(page);
  await see(page, "se activó exitosamente");
  await button(page, "Finalizar").click();
  await see(page, "Papeles");
});

test("a link shows the balance as it is now; a first choice is explained, a refused one told", async () => {
  const page = await openSignedIn(GRACIELA);
  await button(page, "Ver Detalle").waitFor();
  const data = { subcategory: { id: 0, name: "Verduras", benefit: "20%" }, isValid: true };
  next({ match: "GET /backend/app/favorite/user/favorite", times: 1, status: 200, body: { data } });
  await followLink(page);
  await see(page, "Cuando venza el plazo");
  next({ match: "GET /backend/app/favorite/user/favorite", times: 1, status: 500 });
  await followLink(page);
  await see(page, "Ups... tuvimos un problema");
  await button(page, "Actualizar").click();
  await see(page, "$1500");

  // As on a phone that has not yet heard of this week's choice.
  await page.evaluate(
    '["FavoriteSave", "MyCouponsScreen"].forEach((key) => localStorage.removeItem(key))',
  );
  await followLink(page);
  await button(page, /Verduras/).click();
  await see(page, "Ya no tenés que mostrar más el código QR");
  await button(page, "Continuar").click();
  await see(page, "Una vez elegido");
  await button(page, "Continuar").click();
  await button(page, "Finalizar").click();
  await button(page, "Activar producto").click();
  await button(page, CONFIRM).click();
  await see(page, "Esta función no está disponible");
  await button(page, "Aceptar").click();
  expect(activations().map(({ status }) => status)).toEqual([441]);
});

function tokensOf(dni: string) {
  return employeeAccounts()
    .filter((account) => String(account.dni) === dni)
    .flatMap(dailyTokensOf)
    .sort((one, other) => other.date.localeCompare(one.date))
    .map(({ number }) => number);
}

/** What a till's scanner reads in the middle of the screen. */
async function scanned(page: Page) {
  const picture = await page.screenshot({ clip: { x: 58, y: 0, width: 244, height: 800 } });
  return readCodes(
    await sharp(picture)
      .resize(244 * 3)
      .toBuffer(),
    "Code128",
  );
}

test("an employee's tokens can be scanned, newest first, each under its own account's name", async () => {
  setClock("2025-03-09T12:00:00-03:00");
  const [newest = "", older] = tokensOf(MARIANA);
  const page = await openSignedIn(MARIANA);
  const scan = () => expect.poll(() => scanned(page), { timeout: 20_000 });
  await openMenuRow(page, "Descuento de empleado");
  await button(page, "Mariana Acosta").click();
  await see(page, "$ 85.400,5");
  await scan().toEqual([newest]);
  await see(page, `xxxxxx${newest.slice(-4)}`);
  await expectAccessible(page, "the tokens");
  await button(page, "Mostrar el token").first().click();
  await see(page, newest);
  await swipe(page, page.getByRole("img", { name: "Código de barras del 9/3/2025" }), 300);
  await scan().toEqual([older]);

  await pressBack(page);
  next({ match: "GET /backend/app/employee-discount/tokens", times: 1, delayMs: 3000 });
  await button(page, "Mariana Acosta").click();
  await expect.poll(() => callsOf("/tokens").length).toBe(2);
  await pressBack(page);
  await button(page, "Federico Sosa").click();
  await expect.poll(() => callsOf("/tokens")[1]?.status, { timeout: 20_000 }).toBe(200);
  await scan().toEqual([tokensOf(FEDERICO)[0]]);

  await pressBack(page);
  await button(page, "Horacio José Acosta").click();
  await see(page, "No hay elementos para mostrar");
  expect(await page.getByRole("img", { name: "Código de barras" }).count()).toBe(0);
  await pressBack(page);
  await button(page, "Administrar beneficiarios").click();
  await page.frameLocator("iframe").getByText("Tus beneficiarios").waitFor();

  await pressBack(page);
  await button(page, "Administrar beneficiarios").waitFor();
  await pressBack(page);
  await logOut(page);
  await expect.poll(() => page.evaluate('localStorage.getItem("FavoriteSave")')).toBeNull();
});

test("a beneficiary sees their own tokens, but neither the limit nor the administration", async () => {
  const page = await openSignedIn(FEDERICO);
  await button(page, /Usar$/).click();
  await button(page, "Federico Sosa").waitFor();
  expect(await button(page, "Administrar beneficiarios").count()).toBe(0);
  next({ match: "GET /backend/app/employee-discount/tokens", times: 1, status: 500 });
  await button(page, "Federico Sosa").click();
  await button(page, "Reintentar").click();
  await see(page, /^xxxxxx\d{4}$/);
  expect(await page.getByText("Límite disponible").count()).toBe(0);
});
