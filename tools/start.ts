import { buildWeb } from "./buildWeb";
import { command } from "./command";
import { readSettings } from "./settings";

command(async () => {
  buildWeb("build/web", { ...readSettings(), EXPO_PUBLIC_GALLERY: "1" });
  await import("../sandbox/main");
});
