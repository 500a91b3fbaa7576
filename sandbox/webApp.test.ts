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

/** `fetch` would resolve each ".." in the path before it sends the request. */
const ask = (path: string, headers = {}) =>
  new Promise<IncomingMessage>((done) => get(address, { path, headers }, done));

test.each(["/../secret", "/%2e%2e/secret", "/..%5Csecret", "http://x/../../../secret"])(
  "%s does not lead out of the app's folder",
  async (path) => expect(gunzipSync(await buffer(await ask(path))).toString()).toBe("start page"),
);

test.each([
  [{ origin: "http://localhost:8081" }, 200],
  [{ origin: "http://127.0.0.1:8081" }, 200],
  [{ host: "10.0.2.2:8080" }, 200],
  [{ origin: "https://other.example" }, 403],
  [{ origin: "http://localhost.other.example" }, 403],
  [{ host: "other.example" }, 403],
])("a call with %o is answered with %i", async (headers: Record<string, string>, status) => {
  const answer = await ask("/", headers);
  expect(answer.statusCode).toBe(status);
  expect(answer.headers["access-control-allow-origin"]).toBe(
    status === 200 ? headers.origin : undefined,
  );
});
