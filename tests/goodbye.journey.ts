import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { calls, chooseScenario, next } from "../sandbox/control";
import { sendPush } from "../sandbox/push";
import { openApp } from "./shared/app";
import { signIn } from "./shared/signIn";

const MARIANA = "30111222";
const FEDERICO = "28333444";

const PLACED = "https://app.norvale.example/checkout/orderPlaced/?og=991";

/** A phone on which somebody has confirmed their e-mail and seen the walkthrough. */
async function enter(page: Page, dni = MARIANA) {
  await signIn(page, dni);
  await page.getByRole("button", { name: "Continuar con este email" }).click();
  await page.getByRole("button", { name: "Omitir" }).click();
}

async function logOut(page: Page) {
  await page.getByRole("tab", { name: "Menú" }).click();
  await page.getByText("Cerrar sesión").click();
  await page.getByText("Ingresá con tu cuenta Mi Norvale").waitFor();
}

const countOf = (path: string) => calls().filter((call) => call.path.includes(path)).length;
const stored = (page: Page) => page.evaluate<string>("JSON.stringify(localStorage)");
const shown = (page: Page, title: string) => page.getByRole("heading", { name: title }).waitFor();

test("nothing of one person reaches the next one on the same phone", async () => {
  const page = await openApp();
  next({ match: "POST /commerce/v2/customer/customers/login", times: 1, delayMs: 3000 });
  await enter(page);
  await logOut(page);
  await expect.poll(() => countOf("/customers/login"), { timeout: 5000 }).toBe(1);
  await page.waitForTimeout(3000);
  expect(await stored(page)).not.toMatch(/mariana|30111222|sessionToken/i);

  const before = calls().length;
  await signIn(page, FEDERICO);
  await page.getByText("¡Hola Federico!").waitFor();
  expect(JSON.stringify(calls().slice(before))).not.toMatch(/mariana|30111222/i);
});

test("a payment link waits for the sign-in, and is followed once", async () => {
  const page = await openApp();
  await page.getByRole("button", { name: "Iniciar sesión" }).waitFor();
  await page.evaluate(`norvaleTest.link("${PLACED}")`);
  expect(await stored(page)).toContain("PendingDeepLink");
  await signIn(page, MARIANA);
  await shown(page, "PaymentVerifyingScreen");
  expect(await stored(page)).not.toContain("PendingDeepLink");
});

test("links and messages lead to their screens, and others nowhere", async () => {
  const page = await openApp();
  await enter(page);
  const home = page.getByRole("tab", { name: "Inicio", selected: true });
  const link = (path: string) => page.evaluate(`norvaleTest.link(location.origin + "${path}")`);

  await link("/mis-tickets?x=1");
  await link("/nowhere");
  await home.waitFor();
  await link("/mis-tickets");
  await shown(page, "MyTicketsScreen");

  sendPush({ section: "Profile" }, "foreground");
  sendPush({ section: "Profile" }, "background");
  await expect.poll(() => countOf("/notifications/count_unread")).toBeGreaterThan(1);
  await shown(page, "MyTicketsScreen");
  sendPush({ section: "Promotions" }, "opened");
  await shown(page, "Promociones");

  await page.goto("/scanner");
  await shown(page, "ScannerScreen");
  await page.addInitScript(
    "globalThis.norvaleTest = { launchMessage: { data: { section: 'Feedback' } } }",
  );
  await page.goto("/");
  await shown(page, "FeedbackScreen");
});

test("a forced update can't be closed and comes back; a suggested one can be closed", async () => {
  chooseScenario("force-update");
  const page = await openApp();
  const dialog = page.getByRole("dialog");
  await dialog.getByText("¡Hay una nueva versión!").waitFor();
  await page.evaluate("norvaleTest.back()");
  await page.touchscreen.tap(180, 20);
  await dialog.waitFor();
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

test("a suggested update can be put off", async () => {
  chooseScenario("suggest-update");
  const page = await openApp();
  const dialog = page.getByRole("dialog");
  await dialog.waitFor();
  await page.evaluate("norvaleTest.back()");
  await dialog.waitFor({ state: "detached" });
});
