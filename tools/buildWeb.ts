import { spawnSync } from "node:child_process";
import { createHash } from "node:crypto";
import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from "node:fs";
import { join } from "node:path";

/** Builds the browser app into `folder`, unless what stands there is made of the same files. */
export function buildWeb(folder: string, settings: Record<string, string>) {
  const stamp = join(folder, "built-from");
  const inputs = fingerprint(
    ["app", "app.json", "metro.config.js", "package-lock.json", "public"],
    settings,
  );
  if (existsSync(stamp) && readFileSync(stamp, "utf8") === inputs) return;
  console.log("Building the browser app …");
  const { status, stdout, stderr } = spawnSync(
    process.execPath,
    ["node_modules/expo/bin/cli", "export", "--platform", "web", "--output-dir", folder],
    { env: { ...process.env, ...settings }, encoding: "utf8" },
  );
  if (status !== 0) throw new Error(`The browser app could not be built:\n${stdout}\n${stderr}`);
  writeFileSync(stamp, inputs);
}

function fingerprint(paths: string[], settings: Record<string, string>): string {
  const hash = createHash("sha256").update(JSON.stringify(settings));
  for (const file of paths.flatMap(filesBelow)) hash.update(file).update(readFileSync(file));
  return hash.digest("hex");
}

function filesBelow(path: string): string[] {
  if (!statSync(path).isDirectory()) return [path];
  return readdirSync(path)
    .sort()
    .flatMap((name) => filesBelow(join(path, name)));
}
