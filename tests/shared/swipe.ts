import type { Locator, Page } from "playwright-core";
import { atRest } from "./rest";

/** Moves a finger by `x` and `y`. The finger starts on the right, at the height of `start`. */
export async function swipe(page: Page, start: Locator, x: number, y = 0) {
  const box = await atRest(() => start.boundingBox());
  if (!box) throw new Error("There is nothing to swipe");
  const devtools = await page.context().newCDPSession(page);
  const at = (part: number) => [{ x: 250 + x * part, y: box.y + 5 + y * part }];
  await devtools.send("Input.dispatchTouchEvent", { type: "touchStart", touchPoints: at(0) });
  for (let step = 1; step <= 20; step++) {
    const touchPoints = at(step / 20);
    await devtools.send("Input.dispatchTouchEvent", { type: "touchMove", touchPoints });
  }
  await devtools.send("Input.dispatchTouchEvent", { type: "touchEnd", touchPoints: [] });
}
