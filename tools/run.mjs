// Starts one of the project's commands; on a fresh checkout it installs the packages first.
import { spawnSync } from "node:child_process";
import { createHash } from "node:crypto";
import { existsSync, readFileSync, writeFileSync } from "node:fs";

const [command, ...options] = process.argv.slice(2);
const stamp = "node_modules/.installed";

function run(program, args) {
  const { status } = spawnSync(program, args, {
    stdio: "inherit",
    shell: process.platform === "win32",
    env: { ...process.env, EXPO_OFFLINE: "1", EXPO_NO_TELEMETRY: "1", EXPO_NO_DOTENV: "1" },
  });
  return status ?? 1;
}

if (Number(process.versions.node.split(".")[0]) < 20) {
  console.error(
    `Norvale needs Node.js 20 or newer, and this is ${process.version}: install a newer one.`,
  );
  process.exit(1);
}

const lock = createHash("sha256").update(readFileSync("package-lock.json")).digest("hex");
if (!existsSync(stamp) || readFileSync(stamp, "utf8") !== lock) {
  console.log("Installing the packages (once, about a minute) …");
  if (run("npm", ["ci", "--loglevel=error"]) !== 0) {
    console.error(
      "The packages could not be installed: check the connection to the npm registry and try again.",
    );
    process.exit(1);
  }
  writeFileSync(stamp, lock);
}
process.exit(run("node", ["--import", "tsx", `tools/${command}.ts`, ...options]));
