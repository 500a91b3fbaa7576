import type { Page } from "playwright-core";
import { expect } from "vitest";
import { calls } from "../../sandbox/control";

export const button = (page: Page, name: string | RegExp) =>
  page.getByRole("button", { name, exact: true });

export const see = (page: Page, text: string | RegExp) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).first().waitFor();

export const countEvents = (page: Page, name: string) =>
  page.evaluate<number>(`norvaleTest.events.filter(({ name }) => name === "${name}").length`);

/** A push message that the user opens. */
export async function follow(page: Page, section: string) {
  await page.getByRole("tab", { name: "Cupones" }).waitFor();
  // The app listens only after its first screen is drawn.
  await expect.poll(() => calls().some(({ path }) => path === "/push/messages")).toBe(true);
  await page.evaluate(`norvaleTest.push({ data: { section: "${section}" } }, "opened")`);
}
