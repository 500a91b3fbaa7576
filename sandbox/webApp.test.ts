import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { get, type IncomingMessage } from "node:http";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { buffer } from "node:stream/consumers";
import { gunzipSync } from "node:zlib";
import { afterAll, expect, test } from "vitest";
import { startSandbox } from "./server";

const home = mkdtempSync(join(tmpdir(), "norvale-"));
mkdirSync(join(home, "app"));
writeFileSync(join(home, "app/index.html"), "start page");
writeFileSync(join(home, "secret"), "secret");
const { address, close } = await startSandbox({ port: 0, appFolder: join(home, "app") });

afterAll(async () => {
  await close();
  rmSync(home, { recursive: true });
});

/** Not by `fetch`, which would tidy the path. */
const ask = (path: string, headers = {}) =>
  new Promise<IncomingMessage>((done) => get(address, { path, headers }, done));

test.each(["/../secret", "/%2e%2e/secret", "/..%5Csecret", "http://x/../../../secret"])(
  "%s does not lead out of the app's folder",
  async (path) => expect(gunzipSync(await buffer(await ask(path))).toString()).toBe("start page"),
);

test.each([
  ["http://localhost:8081", true],
  ["http://127.0.0.1:8081", true],
  ["https://other.example", false],
  ["http://localhost.other.example", false],
])("a page of %s may read answers: %s", async (origin, may) => {
  const { headers } = await ask("/", { origin });
  expect(headers["access-control-allow-origin"]).toBe(may ? origin : undefined);
});
