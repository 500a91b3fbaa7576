import type { TestProject } from "vitest/node";
import { buildWeb } from "../../tools/buildWeb";
import { findChromium } from "../../tools/findChromium";
import { readSettings } from "../../tools/settings";

declare module "vitest" {
  export interface ProvidedContext {
    appFolder: string;
    chromium: string;
  }
}

/** Runs at the same time each need a build of their own. */
const FOLDER = process.env.APP_FOLDER ?? "build/tests";

/** Once before all journeys: the built app, with the developers' gallery, and a browser. */
export default function prepare({ provide }: TestProject) {
  buildWeb(FOLDER, { ...readSettings("sandbox/settings.env"), EXPO_PUBLIC_GALLERY: "1" });
  provide("appFolder", FOLDER);
  provide("chromium", findChromium());
}
