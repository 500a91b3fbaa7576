import type { Locator, Page } from "playwright-core";
import { touchQuickly } from "./doubleTap";
import { atRest } from "./rest";

/** Moves a finger by `x` and `y`. The finger starts on the right, at the height of `start`. */
export async function swipe(page: Page, start: Locator, x: number, y = 0) {
  const box = await atRest(() => start.boundingBox());
  if (!box) throw new Error("There is nothing to swipe");
  const parts = Array.from({ length: 21 }, (_, step) => step / 20);
  await touchQuickly(page, [parts.map((part) => ({ x: 250 + x * part, y: box.y + 5 + y * part }))]);
}
