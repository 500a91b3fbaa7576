import type { Locator, Page } from "playwright-core";
import { atRest } from "./rest";

/**
 * Moves a finger by `x` and `y`. The finger starts on the right, at the height of `start`. The
 * events carry their own times, so a busy machine doesn't slow the finger down.
 */
export async function swipe(page: Page, start: Locator, x: number, y = 0) {
  const box = await atRest(() => start.boundingBox());
  if (!box) throw new Error("There is nothing to swipe");
  const devtools = await page.context().newCDPSession(page);
  const begin = Date.now() / 1000;
  for (let step = 0; step <= 21; step++) {
    const part = Math.min(step / 20, 1);
    await devtools.send("Input.dispatchTouchEvent", {
      type: step === 0 ? "touchStart" : step > 20 ? "touchEnd" : "touchMove",
      touchPoints: step > 20 ? [] : [{ x: 250 + x * part, y: box.y + 5 + y * part }],
      timestamp: begin + step * 0.016,
    });
  }
}
