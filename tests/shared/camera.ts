import type { Page } from "playwright-core";
import { stores } from "../../sandbox/data/stores";
import type { LatLng } from "../../sandbox/map/geometry";

/**
 * Shows the open camera screen a code. The code is typed, because the tests' browser has no camera.
 */
export async function holdBeforeCamera(page: Page, code: string) {
  const field = page.getByRole("textbox", { name: "Escribí el código" });
  await field.fill(code);
  await field.press("Enter");
}

/** Sets the phone's answer to the app's request for the camera. */
export function answerCamera(page: Page, answer: "granted" | "refused") {
  return page.evaluate(`norvaleTest.cameraAnswer = "${answer}"`);
}

/** Puts the phone at `place`, a point or a store's name, and lets the app read the position. */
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
