import type { TestProject } from "vitest/node";
import { buildForTests } from "../../tools/buildWeb";
import { findChromium } from "../../tools/findChromium";

declare module "vitest" {
  export interface ProvidedContext {
    appFolder: string;
    chromium: string;
  }
}

/** Runs once before all journeys: builds the app with the gallery, and finds a browser. */
export default function prepare({ provide }: TestProject) {
  provide("appFolder", buildForTests());
  provide("chromium", findChromium());
}
