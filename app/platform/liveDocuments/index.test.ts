import { afterEach, expect, test, vi } from "vitest";
import { liveDocuments } from "@/platform/liveDocuments";

vi.mock("@/platform/identity", () => ({ identity: { token: async () => "token" } }));

const tick = { op: "update", path: "things/a", fields: { done: true } } as const;

/** Fakes a server. The test decides when each snapshot and each answer arrives. */
function listenToServer() {
  const stream = new TransformStream<Uint8Array, Uint8Array>();
  const lines = stream.writable.getWriter();
  const commits: ((answer: Response) => void)[] = [];
  vi.stubGlobal("fetch", async (url: string, { signal }: RequestInit) => {
    signal?.throwIfAborted();
    if (url.includes("listen")) return { ok: true, body: stream.readable };
    return new Promise((resolve) => commits.push(resolve));
  });
  const heard: unknown[] = [];
  const end = liveDocuments.listen("things", ([one]) => heard.push(one?.fields.done), vi.fn());
  afterTest = end;

  async function tell(version: number, done: boolean) {
    const count = heard.length;
    const line = JSON.stringify({ version, documents: [{ id: "a", fields: { done } }] });
    lines.write(new TextEncoder().encode(`${line}\n`));
    await expect.poll(() => heard.length).toBeGreaterThan(count);
  }
  return { heard, commits, tell };
}

let afterTest = () => {};
afterEach(() => {
  afterTest();
  return liveDocuments.forget();
});

test("an older snapshot that comes after the answer does not take a write back", async () => {
  const { heard, commits, tell } = listenToServer();
  await tell(1, false);
  const writing = liveDocuments.commit([tick]);
  await expect.poll(() => commits.length).toBe(1);
  commits[0]?.(Response.json({ version: 3 }));
  await writing;
  await tell(2, false);
  await tell(4, false);
  expect(heard).toEqual([false, true, true, false]);
});

test("writes that still wait at a logout are never sent", async () => {
  const { commits } = listenToServer();
  const outcomes = Promise.allSettled([liveDocuments.commit([tick]), liveDocuments.commit([tick])]);
  await expect.poll(() => commits.length).toBe(1);
  await liveDocuments.forget();
  commits[0]?.(new Response(null, { status: 503 }));
  expect((await outcomes).map(({ status }) => status)).toEqual(["rejected", "rejected"]);
  expect(commits).toHaveLength(1);
});
