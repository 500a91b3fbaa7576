import { spawn } from "node:child_process";
import { command } from "./command";
import { readSettings } from "./settings";

const BUNDLER_PORT = "8790";

command(async () => {
  const settings = { ...readSettings(), EXPO_PUBLIC_GALLERY: "1" };
  const bundler = spawn(
    process.execPath,
    ["node_modules/expo/bin/cli", "start", "--port", BUNDLER_PORT],
    {
      env: { ...process.env, ...settings, BROWSER: "none" },
      stdio: ["ignore", "inherit", "inherit"],
    },
  );
  process.on("exit", () => bundler.kill());
  process.argv.push("--app-server", `http://localhost:${BUNDLER_PORT}`);
  await import("../sandbox/main");
});
