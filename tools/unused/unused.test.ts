import { expect, test } from "vitest";
import { unusedExports } from "./exports";
import { reachedFrom, sourceOf } from "./sources";
import { unusedTexts } from "./texts";

const project = (files: Record<string, string>) =>
  Object.entries(files).map(([file, text]) => sourceOf(file, text));

test("an import reaches both twins and late modules, a comment nothing", () => {
  const sources = project({
    "app/a.ts": `import { map } from "@/map";\nrequire("./late");\n// import "./dead";`,
    "app/map/index.ts": "",
    "app/map/index.web.ts": `import "./tiles.web";`,
    "app/map/tiles.web.ts": "",
    "app/late.tsx": "",
    "app/dead.ts": `import "./a";`,
  });
  const reached = reachedFrom(sources.slice(0, 1), sources);
  expect(sources.filter((one) => !reached.includes(one))).toMatchObject([{ file: "app/dead.ts" }]);
});

test("an export counts as used by its importers and its own file, not by a namesake", () => {
  const sources = project({
    "app/a.ts": `import { set } from "./slice";\nimport { reset } from "./other";`,
    "app/slice.ts": [
      "export const LIMIT = 3;",
      "const slice = { set() { return LIMIT; }, reset() {} };",
      "export const { set, reset } = slice;",
    ].join("\n"),
  });
  expect(unusedExports(sources, sources)).toEqual(["app/slice.ts: reset"]);
});

test("a text is used by its key, whole or put together from words that the code knows", () => {
  const keys = ["cart.title", "cart.old", "tip.first.text", "tip.gone.text", "other.first.text"];
  const sources = project({
    "app/texts/es/cart.ts": keys.map((key) => `  "${key}": "",`).join("\n"),
    "app/a.ts": `const KEY = "tip"; t("cart.title"); ["first"].map((n) => \`\${KEY}.\${n}.text\`);`,
  });
  expect(unusedTexts(sources)).toEqual(["cart.old", "tip.gone.text", "other.first.text"]);
});
