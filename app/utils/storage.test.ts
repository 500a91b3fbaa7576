import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { keyValueStore } from "@/platform/keyValueStore";
import { load, loadString, remove, save, saveString, useAsyncStorage } from "@/utils/storage";

// biome-ignore lint/correctness/useHookAtTopLevel: it holds no state
const { setItemStorage, getItemStorage, removeItemStorage } = useAsyncStorage();

beforeEach(() => {
  localStorage.clear();
  vi.spyOn(console, "error").mockImplementation(() => {});
});
afterEach(() => vi.restoreAllMocks());

test.each([
  ["a text", "true", '"true"'],
  ["a boolean", true, "true"],
  ["a record", { dni: 30111222 }, '{"dni":30111222}'],
  ["JSON text, encoded once more", '{"coupon":true}', '"{\\"coupon\\":true}"'],
])("%s is stored as JSON and read back by both sets", async (_, value, stored) => {
  await setItemStorage("a", value);
  await save("b", value);
  expect([await loadString("a"), await loadString("b")]).toEqual([stored, stored]);
  expect([await load("a"), await getItemStorage("b")]).toEqual([value, value]);
});

test.each([
  { stored: null, loaded: null, item: null, logged: 0 },
  { stored: "", loaded: null, item: "", logged: 0 },
  { stored: "abc", loaded: null, item: "abc", logged: 1 },
])("reading $stored", async ({ stored, loaded, item, logged }) => {
  if (stored !== null) await saveString("key", stored);
  expect(await load("key")).toBe(loaded);
  expect(await getItemStorage("key")).toBe(item);
  expect(console.error).toHaveBeenCalledTimes(logged);
});

test("an unreadable value is logged by its key alone", async () => {
  await saveString("UserStorage", "{30111222");
  await getItemStorage("UserStorage");
  expect(vi.mocked(console.error).mock.calls.join()).not.toContain("30111222");
});

test.each([
  ['"x"', null],
  ["false", "false"],
  ["0", "0"],
  ['""', '""'],
])("removing %s leaves %s", async (stored, left) => {
  await saveString("key", stored);
  expect(await removeItemStorage("key")).toBe(true);
  expect(await loadString("key")).toBe(left);
});

test("only a failed read of the second set reaches the caller", async () => {
  const refusal = new Error("disk full");
  for (const operation of ["get", "set", "remove"] as const) {
    vi.spyOn(keyValueStore, operation).mockRejectedValue(refusal);
  }

  expect(await save("key", 1)).toBe(false);
  expect(await load("key")).toBeNull();
  expect(await loadString("key")).toBeNull();
  await remove("key");
  await setItemStorage("key", 1);
  expect(console.error).toHaveBeenCalledWith("NewAsyncStorage#setItem error: disk full");
  await expect(getItemStorage("key")).rejects.toThrow(refusal);
  await expect(removeItemStorage("key")).rejects.toThrow(refusal);
});

test.each([[1n], [undefined]])("%s, which JSON can't write, is not saved", async (value) => {
  await save("key", "before");
  expect(await save("key", value)).toBe(false);
  expect(await load("key")).toBe("before");
});
