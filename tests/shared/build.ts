import type { TestProject } from "vitest/node";
import { buildForTests } from "../../tools/buildWeb";
import { findChromium } from "../../tools/findChromium";

declare module "vitest" {
  export interface ProvidedContext {
    appFolder: string;
    chromium: string;
  }
}

/** Vitest calls this once before all journeys. */
export default function prepare({ provide }: TestProject) {
  provide("appFolder", buildForTests());
  provide("chromium", findChromium());
}
