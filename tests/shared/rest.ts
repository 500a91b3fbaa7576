import { setTimeout } from "node:timers/promises";
import { isDeepStrictEqual } from "node:util";

/** On a busy machine, even a running animation stands still for a moment. */
const AT_REST_MS = 200;

/** Reads a value until it no longer changes. */
export async function atRest<Value>(read: () => Promise<Value>): Promise<Value> {
  const before = await read();
  await setTimeout(AT_REST_MS);
  return isDeepStrictEqual(await read(), before) ? before : atRest(read);
}
