import type { Page } from "playwright-core";
import { stores } from "../../sandbox/data/stores";
import type { LatLng } from "../../sandbox/map/geometry";

/** The code is typed, because the tests' browser has no camera. */
export async function holdBeforeCamera(page: Page, code: string) {
  const field = page.getByRole("textbox", { name: "Escribí el código" });
  await field.fill(code);
  await field.press("Enter");
}

export function answerCamera(page: Page, answer: "granted" | "refused") {
  return page.evaluate(`norvaleTest.cameraAnswer = "${answer}"`);
}

export async function standAt(page: Page, place: string | LatLng) {
  const position = typeof place === "string" ? storeNamed(place).position : place;
  await page.context().setGeolocation(position);
  await page.context().grantPermissions(["geolocation"]);
}

export function storeNamed(name: string) {
  const store = stores.find((one) => one.name === name);
  if (!store) throw new Error(`There is no store "${name}"`);
  return store;
}
