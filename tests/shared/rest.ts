import { setTimeout } from "node:timers/promises";
import { isDeepStrictEqual } from "node:util";

/** A busy machine lets what moves stand still for moments. */
const AT_REST_MS = 200;

/** What is read once it no longer changes, such as a place in a list that scrolls. */
export async function atRest<Value>(read: () => Promise<Value>): Promise<Value> {
  const before = await read();
  await setTimeout(AT_REST_MS);
  return isDeepStrictEqual(await read(), before) ? before : atRest(read);
}
