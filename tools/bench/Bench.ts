import type { Page } from "playwright-core";

/** The sandbox runs in the same process, so measurements can set its state. */
export interface Bench {
  /** Opens an empty page as large as a phone's; `goto("/")` starts the app. */
  open(slowdown?: number): Promise<Page>;
}

export const SLOWDOWNS = [1, 4];

export function processor(slowdown: number): string {
  return slowdown === 1 ? "full speed" : `processor slowed ${slowdown} times`;
}

export async function slow(page: Page, rate: number) {
  const devtools = await page.context().newCDPSession(page);
  await devtools.send("Emulation.setCPUThrottlingRate", { rate });
}

export function median(values: number[]): number {
  return [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;
}

export const megabytes = (bytes: number) => `${(bytes / 2 ** 20).toFixed(2)} MB`;
