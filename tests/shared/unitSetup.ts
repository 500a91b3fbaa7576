import { readFileSync } from "node:fs";
import { parseEnv } from "node:util";
import { vi } from "vitest";

for (const [name, value] of Object.entries(
  parseEnv(readFileSync("sandbox/settings.env", "utf8")),
)) {
  vi.stubEnv(name, value);
}
vi.stubGlobal("__DEV__", true);

// The first test of a file may load the whole logic, which takes a while on a busy machine.
vi.setConfig({ testTimeout: 20_000 });
