import { spawnSync } from "node:child_process";
import { readFileSync, rmSync } from "node:fs";
import { command } from "./command";
import { findChromium } from "./findChromium";

const REPORT = "build/tests.json";

const CHECKS = {
  "Format and lint": ["node_modules/@biomejs/biome/bin/biome", "ci"],
  "Types on phones": ["node_modules/typescript/bin/tsc", "-p", "tsconfig.json"],
  "Types in the browser": ["node_modules/typescript/bin/tsc", "-p", "tsconfig.web.json"],
};

function run(options: string[], env = process.env): boolean {
  return spawnSync(process.execPath, options, { stdio: "inherit", env }).status === 0;
}

type Count = { passed: number; failed: number };

/** A run can fail without a failed test, for example in its setup: that counts as one failure. */
function runTests(options: string[]): Count {
  rmSync(REPORT, { force: true });
  const reporters = ["--reporter=default", "--reporter=json", `--outputFile.json=${REPORT}`];
  const succeeded = run(["node_modules/vitest/vitest.mjs", "run", ...reporters, ...options], {
    ...process.env,
    CHROMIUM: findChromium(),
  });
  const { numPassedTests, numFailedTests } = JSON.parse(readFileSync(REPORT, "utf8"));
  return { passed: numPassedTests, failed: Math.max(numFailedTests, succeeded ? 0 : 1) };
}

command(() => {
  const total: Count = { passed: 0, failed: 0 };
  for (const [name, options] of Object.entries(CHECKS)) {
    console.log(`\n${name}`);
    total[run(options) ? "passed" : "failed"] += 1;
  }
  try {
    const { passed, failed } = runTests(process.argv.slice(2));
    total.passed += passed;
    total.failed += failed;
  } catch (error) {
    console.error(error instanceof Error ? error.message : error);
    total.failed += 1;
  }
  console.log(`\n${total.passed} passed, ${total.failed} failed`);
  if (total.failed > 0) process.exitCode = 1;
});
