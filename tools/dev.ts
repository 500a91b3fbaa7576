import { spawn } from "node:child_process";
import { createServer } from "node:net";
import { setTimeout } from "node:timers/promises";
import { command } from "./command";
import { readPhoneSettings } from "./settings";

/** The port at which the phones' development builds look for their code. */
const USUAL_PORT = 8081;

/** 0 if the port is taken. */
function tryPort(wanted: number, host?: string): Promise<number> {
  return new Promise((resolve) => {
    const server = createServer();
    server.once("error", () => resolve(0));
    server.listen(wanted, host, () => {
      const address = server.address();
      server.close(() => resolve(typeof address === "object" ? (address?.port ?? 0) : 0));
    });
  });
}

/** On macOS and Windows, a port that is taken at "localhost" alone seems free without a host. */
async function freePort(): Promise<number> {
  const isFree = (await tryPort(USUAL_PORT)) && (await tryPort(USUAL_PORT, "localhost"));
  return isFree || tryPort(0);
}

async function isRunning(address: string): Promise<boolean> {
  return fetch(`${address}/status`).then(
    ({ ok }) => ok,
    () => false,
  );
}

command(async () => {
  const port = await freePort();
  const bundler = spawn(
    process.execPath,
    ["node_modules/expo/bin/cli", "start", "--host", "localhost", "--port", String(port)],
    {
      env: { ...process.env, ...readPhoneSettings(), EXPO_PUBLIC_GALLERY: "1", BROWSER: "none" },
      stdio: ["ignore", "inherit", "inherit"],
    },
  );
  bundler.on("exit", (code) => process.exit(code ?? 1));
  process.on("exit", () => bundler.kill());
  for (const signal of ["SIGINT", "SIGTERM"]) process.on(signal, () => process.exit());

  const address = `http://localhost:${port}`;
  while (!(await isRunning(address))) await setTimeout(200);
  process.argv.push("--app-server", address);
  await import("../sandbox/main");
});
