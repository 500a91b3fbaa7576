import { fillCart } from "../../sandbox/cart/byHand";
import { reset } from "../../sandbox/control";
import { groceries } from "../../tests/shared/cartPage";
import { BLANK_PAGE, rememberSignIn } from "../../tests/shared/rememberSignIn";
import { MARIANA } from "../../tests/shared/signIn";
import { type Bench, median, processor, SLOWDOWNS, slow } from "./Bench";

const VISITS = 5;
const PLUS = "[aria-label^='Sumar una unidad']";

/** From the press on the tab to the frame in which the cart has lines and a total. */
async function open(tab: HTMLElement): Promise<number> {
  const start = performance.now();
  tab.click();
  let hasLoaded = false;
  for (let isShown = false; !isShown; ) {
    await new Promise(requestAnimationFrame);
    const total = document.querySelector("[data-testid=checkout-total]")?.textContent ?? "";
    hasLoaded ||= !total.includes("$");
    isShown = hasLoaded && total.includes("$") && !!document.querySelector("[aria-label^=Sumar]");
  }
  return performance.now() - start;
}

/** The length of each frame while the list moves 1200 points a second, turning at its ends. */
async function scroll(key: Element): Promise<number[]> {
  let list = key;
  while (list.parentElement && getComputedStyle(list).overflowY !== "auto") {
    list = list.parentElement;
  }
  const frames: number[] = [];
  for (let step = 20, last = performance.now(); frames.length < 180; last += frames.at(-1) ?? 0) {
    const before = list.scrollTop;
    list.scrollTop += step;
    if (list.scrollTop === before) step = -step;
    await new Promise(requestAnimationFrame);
    frames.push(performance.now() - last);
  }
  return frames;
}

export async function measure(bench: Bench) {
  for (const slowdown of SLOWDOWNS) {
    for (const lines of [5, 80]) {
      reset();
      fillCart(MARIANA, groceries(lines));
      const page = await bench.open();
      await page.goto(BLANK_PAGE);
      await rememberSignIn(page, MARIANA);
      await page.goto("/");
      await page.getByRole("button", { name: "Compra online" }).click();
      const tab = page.getByRole("tab", { name: `Carrito, ${lines} productos` });
      await tab.waitFor();
      await slow(page, slowdown);

      const openings: number[] = [];
      while (openings.length < VISITS) {
        await page.getByRole("tab", { name: "Categorías" }).click();
        await page.waitForTimeout(500);
        openings.push(await tab.evaluate(open));
      }
      const frames = await page.locator(PLUS).first().evaluate(scroll);
      const late = frames.filter((length) => length > 34).length;
      console.log(
        `Cart of ${lines} lines, ${processor(slowdown)}: opens in ${median(openings).toFixed(0)} ms,`,
        `${await page.locator(PLUS).count()} rows exist, a frame of scrolling takes`,
        `${median(frames).toFixed(1)} ms (${late} of ${frames.length} over 34 ms)`,
      );
      await page.context().close();
    }
  }
}
