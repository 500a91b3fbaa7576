// Says what nobody uses. It reads the code as text, so look at each finding before it goes.
import { readFileSync } from "node:fs";
import { unusedExports } from "./unused/exports";
import { filesIn, reachedFrom, sourceOf } from "./unused/sources";
import { unusedTexts } from "./unused/texts";

const TESTS = /^tests\/|\.test\.tsx?$/;
/** What is started, not imported. */
const ROOTS =
  /^app\/entry\/index\.ts|^sandbox\/(main\.ts|services\/)|makeLetters|^app\/components\/(base\/)?index|^tools\/[^/]+$|emptyApp|unitSetup|shared\/build|\.(test|journey|d)\.tsx?$/;
const SETTINGS = ["app.json", "metro.config.js", "vitest.config.mts", "public/index.html"];
/** Packages that nothing of ours names: other packages or the commands need them. */
const BEHIND_THE_SCENES = /^@types\//;

const files = ["app", "sandbox", "tests", "tools"].flatMap(filesIn);
const sources = files.filter((file) => /\.(tsx?|m?js)$/.test(file)).map((file) => sourceOf(file));
const from = (roots: RegExp) =>
  reachedFrom(
    sources.filter(({ file }) => roots.test(file)),
    sources,
  );
const used = from(ROOTS);
const app = from(/^app\/entry\/index\.ts/);
const mentions = [...used.map(({ code }) => code), ...SETTINGS.map((f) => readFileSync(f))].join();

const { dependencies, devDependencies } = JSON.parse(readFileSync("package.json", "utf8"));
const unused = unusedExports(used, used);
const findings = {
  Files: sources.filter((source) => !used.includes(source)).map(({ file }) => file),
  "Files of the app that only tests use": used
    .filter((source) => /^app\//.test(source.file) && !TESTS.test(source.file))
    .filter((source) => !app.includes(source))
    .map(({ file }) => file),
  Exports: unused,
  "Exports of the app that only tests use": unusedExports(app, app).filter(
    (finding) => !unused.includes(finding),
  ),
  Texts: unusedTexts(app),
  // The bundler finds the sharper twins, "pin@2x.png", by itself.
  Pictures: filesIn("app/assets").filter(
    (file) => !mentions.includes(file.slice("app".length).replace(/@\dx/, "")),
  ),
  Packages: Object.keys({ ...dependencies, ...devDependencies }).filter(
    (name) => !BEHIND_THE_SCENES.test(name) && !new RegExp(`["/]${name}["/]`).test(mentions),
  ),
};

for (const [title, lines] of Object.entries(findings))
  console.log([`${title}: ${lines.length}`, ...lines].join("\n  "));
