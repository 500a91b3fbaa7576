import { samples } from "../../sandbox/catalog/samples";
import { linksTo, listProduct } from "../../tests/shared/productPage";
import { BLANK_PAGE, rememberSignIn } from "../../tests/shared/rememberSignIn";
import { MARIANA } from "../../tests/shared/signIn";
import { type Bench, median, processor, SLOWDOWNS, slow } from "./Bench";

const { manySpecs, colorAndSize, plain, threeForTwo, outsideSeller } = samples;
const PRODUCTS = [manySpecs, colorAndSize, plain, threeForTwo, outsideSeller];

async function press(tile: HTMLElement, productId: string) {
  performance.clearResourceTimings();
  const pressed = performance.now();
  tile.click();
  const share = "[aria-label=Compartir]";
  while (!document.querySelector(share)) {
    await new Promise((resolve) => {
      new MutationObserver((_, observer) => resolve(observer.disconnect())).observe(document.body, {
        childList: true,
        subtree: true,
      });
    });
  }
  document.querySelector(share)?.getBoundingClientRect();
  const shown = performance.now();
  const call = performance
    .getEntriesByType("resource")
    .find(({ name }) => name.endsWith(productId));
  if (!call) throw new Error("The product was not asked for");
  return { afterPress: shown - pressed, afterData: shown - call.startTime - call.duration };
}

export async function measure(bench: Bench) {
  for (const slowdown of SLOWDOWNS) {
    const page = await bench.open();
    await page.goto(BLANK_PAGE);
    await rememberSignIn(page, MARIANA);
    await page.goto("/");
    await page.getByRole("button", { name: "Compra online" }).click();

    const times = [];
    for (const sku of PRODUCTS) {
      await listProduct(page, sku);
      await page.waitForTimeout(500);
      await slow(page, slowdown);
      times.push(await linksTo(page, sku).first().evaluate(press, `/products/${sku.product.id}`));
      await slow(page, 1);
    }
    const figures = (all: number[]) =>
      `${median(all).toFixed(0)} ms (the first time ${all[0]?.toFixed(0)} ms)`;
    const afterData = figures(times.map((time) => time.afterData));
    const afterPress = figures(times.map((time) => time.afterPress));
    console.log(`Product page, ${processor(slowdown)}:`);
    console.log(`  after its data ${afterData}, after the press ${afterPress}`);
  }
}
