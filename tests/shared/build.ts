import type { TestProject } from "vitest/node";
import { buildForTests } from "../../tools/buildWeb";
import { findChromium } from "../../tools/findChromium";

declare module "vitest" {
  export interface ProvidedContext {
    appFolder: string;
    chromium: string;
  }
}

/** Once before all journeys: the built app, with the developers' gallery, and a browser. */
export default function prepare({ provide }: TestProject) {
  provide("appFolder", buildForTests());
  provide("chromium", findChromium());
}
