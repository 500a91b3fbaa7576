import type { Page } from "playwright-core";
import { calls, gate } from "../../sandbox/control";

/** The calls whose path ends so. */
export const callsTo = (end: string) => calls().filter(({ path }) => path.endsWith(end));

/** The calls whose path holds this part. */
export const callsWith = (part: string) => calls().filter(({ path }) => path.includes(part));

/**
 * Requests to such addresses wait in the page until the returned function lets them go on. For one
 * call to a service there is `hold` of the sandbox; this also holds pictures, and several at once.
 */
export async function holdRequests(page: Page, address: string | RegExp) {
  const { open, opened } = gate();
  await page.route(address, (route) => opened.then(() => route.continue()));
  return open;
}
