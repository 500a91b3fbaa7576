import { chromium } from "playwright-core";
import { reset } from "../sandbox/control";
import { startSandbox } from "../sandbox/server";
import { type Bench, slow } from "./bench/Bench";
import { buildForTests } from "./buildWeb";
import { command } from "./command";
import { findChromium } from "./findChromium";

const MEASUREMENTS: Record<string, () => Promise<{ measure(bench: Bench): Promise<void> }>> = {
  start: () => import("./bench/start"),
  shopHome: () => import("./bench/shopHome"),
  addToCart: () => import("./bench/addToCart"),
  productPage: () => import("./bench/productPage"),
  longCart: () => import("./bench/longCart"),
  longList: () => import("./bench/longList"),
  fling: () => import("./bench/fling"),
  surprise: () => import("./bench/surprise"),
  week: () => import("./bench/week"),
  sizes: () => import("./bench/sizes"),
};

/** Runs all measurements, or those that are named: `npm run bench start`. */
command(async () => {
  const names = process.argv.length > 2 ? process.argv.slice(2) : Object.keys(MEASUREMENTS);
  const sandbox = await startSandbox({ port: 0, appFolder: buildForTests() });
  const browser = await chromium.launch({ executablePath: findChromium() });

  async function open(slowdown = 1) {
    const context = await browser.newContext({
      baseURL: sandbox.address,
      viewport: { width: 360, height: 800 },
      hasTouch: true,
      isMobile: true,
    });
    const page = await context.newPage();
    await slow(page, slowdown);
    return page;
  }

  try {
    for (const name of names) {
      const measurement = await MEASUREMENTS[name]?.();
      if (!measurement) throw new Error(`No "${name}": there are ${Object.keys(MEASUREMENTS)}.`);
      reset();
      await measurement.measure({ open });
      for (const context of browser.contexts()) await context.close();
    }
  } finally {
    await browser.close();
    await sandbox.close();
  }
});
