import { spawnSync } from "node:child_process";
import { existsSync } from "node:fs";
import { delimiter, join } from "node:path";
import { chromium } from "playwright-core";

/** The headless shell comes first, because it needs less processor time. */
const NAMES = [
  "chromium-headless-shell",
  "chromium",
  "chromium-browser",
  "google-chrome",
  "google-chrome-stable",
  "chrome",
];
const INSTALLED = [
  "/Applications/Google Chrome.app/Contents/MacOS/Google Chrome",
  "C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe",
  `${process.env.LOCALAPPDATA}\\Google\\Chrome\\Application\\chrome.exe`,
  // Every Windows has Edge, which is a Chromium too.
  "C:\\Program Files (x86)\\Microsoft\\Edge\\Application\\msedge.exe",
];

export function findChromium(): string {
  const path = process.env.CHROMIUM ?? installed() ?? install();
  if (path && existsSync(path)) return path;
  throw new Error(
    "No Chromium was found and none could be installed: install Chromium or Chrome, or set CHROMIUM to its path.",
  );
}

function installed(): string | undefined {
  const folders = (process.env.PATH ?? "").split(delimiter);
  const onPath = NAMES.flatMap((name) => folders.map((folder: string) => join(folder, name)));
  return [...onPath, ...INSTALLED, chromium.executablePath()].find((path) => existsSync(path));
}

function install(): string | undefined {
  console.log("Installing Chromium (once) …");
  if (process.getuid?.() === 0) {
    run("apt-get", ["update", "-qq"]);
    for (const name of ["chromium-headless-shell", "chromium"]) {
      if (!installed()) run("apt-get", ["install", "-y", "-qq", "--no-install-recommends", name]);
    }
  }
  if (!installed())
    run(process.execPath, ["node_modules/playwright-core/cli.js", "install", "chromium"]);
  return installed();
}

function run(program: string, options: string[]) {
  spawnSync(program, options, { stdio: ["ignore", "ignore", "inherit"] });
}
