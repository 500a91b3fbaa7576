// @vitest-environment node
import { randomUUID } from "node:crypto";
import { expect, test, vi } from "vitest";
import { drawnOnce } from "./cache";

test("a picture is drawn once for calls side by side and for a later sandbox", async () => {
  const what = randomUUID();
  const draw = vi.fn(async () => Buffer.from(what));

  await Promise.all([drawnOnce(what, draw), drawnOnce(what, draw)]);
  vi.resetModules();
  const later = await import("./cache");

  expect(String(await later.drawnOnce(what, draw))).toBe(what);
  expect(draw).toHaveBeenCalledOnce();
});

test("a drawing that failed is tried again", async () => {
  const what = randomUUID();

  await expect(drawnOnce(what, () => Promise.reject(new Error("No ink")))).rejects.toThrow();
  expect(String(await drawnOnce(what, async () => Buffer.from("second")))).toBe("second");
});
