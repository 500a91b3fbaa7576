import { readdirSync, readFileSync, statSync } from "node:fs";
import { join } from "node:path";
import { gzipSync } from "node:zlib";
import { type Browser, chromium } from "playwright-core";
import { startSandbox } from "../sandbox/server";
import { buildWeb } from "./buildWeb";
import { command } from "./command";
import { findChromium } from "./findChromium";
import { exportPhone } from "./phones";
import { readSettings } from "./settings";

const RUNS = 5;
const FOLDER = "build/bench";

type Start = { milliseconds: number; heap: number };

/** One cold start: until the first screen is drawn, and the memory it leaves in use. */
async function start(browser: Browser, address: string, slowdown: number): Promise<Start> {
  const context = await browser.newContext({ viewport: { width: 360, height: 800 } });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send("Emulation.setCPUThrottlingRate", { rate: slowdown });
  await page.goto(address, { waitUntil: "commit" });
  // Before it the page shows only the brand mark, without a button.
  const shown = await page.waitForFunction(
    () => document.querySelector("[role=button]") && performance.now(),
    null,
    { polling: "raf" },
  );
  const milliseconds = Number(await shown.jsonValue());
  await devtools.send("HeapProfiler.collectGarbage");
  const { usedSize } = await devtools.send("Runtime.getHeapUsage");
  await context.close();
  return { milliseconds, heap: usedSize };
}

async function medianStart(browser: Browser, address: string, slowdown: number): Promise<Start> {
  const starts: Start[] = [];
  for (let run = 0; run < RUNS; run++) starts.push(await start(browser, address, slowdown));
  const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(RUNS / 2)] ?? 0;
  return {
    milliseconds: median(starts.map((one) => one.milliseconds)),
    heap: median(starts.map((one) => one.heap)),
  };
}

function compressedBundle(folder: string): number {
  const scripts = readdirSync(folder, { recursive: true, encoding: "utf8" })
    .map((name) => join(folder, name))
    .filter((file) => file.endsWith(".js") && statSync(file).isFile());
  return scripts.reduce((total, file) => total + gzipSync(readFileSync(file)).length, 0);
}

function bytecode(folder: string): number {
  const file = readdirSync(folder, { recursive: true, encoding: "utf8" }).find((name) =>
    name.endsWith(".hbc"),
  );
  return file ? statSync(join(folder, file)).size : 0;
}

const megabytes = (bytes: number) => `${(bytes / 2 ** 20).toFixed(2)} MB`;

command(async () => {
  buildWeb(FOLDER, readSettings("sandbox/settings.env"));
  const sandbox = await startSandbox({ port: 0, appFolder: FOLDER });
  const browser = await chromium.launch({ executablePath: findChromium() });
  for (const slowdown of [1, 4]) {
    const { milliseconds, heap } = await medianStart(browser, sandbox.address, slowdown);
    const processor = slowdown === 1 ? "full speed" : `processor slowed ${slowdown} times`;
    console.log(`First screen, ${processor}: ${(milliseconds / 1000).toFixed(2)} s`);
    if (slowdown === 1) console.log(`Memory after it: ${megabytes(heap)}`);
  }
  await browser.close();
  await sandbox.close();
  console.log(`Browser bundle, compressed: ${megabytes(compressedBundle(FOLDER))}`);
  console.log(`Android bytecode: ${megabytes(bytecode(exportPhone("android")))}`);
});
