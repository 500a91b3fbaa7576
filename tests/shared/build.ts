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

const FOLDER = "build/tests";

/** Once before all journeys: the built app, with the developers' gallery, and a browser. */
export default function prepare({ provide }: TestProject) {
  // The setting names a finished build to run against instead.
  const built = process.env.APP_FOLDER;
  if (!built) {
    buildWeb(FOLDER, { ...readSettings("sandbox/settings.env"), EXPO_PUBLIC_GALLERY: "1" });
  }
  provide("appFolder", built ?? FOLDER);
  provide("chromium", findChromium());
}
