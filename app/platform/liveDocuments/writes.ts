import type { Change, Fields, LiveDocument } from "@/platform/liveDocuments/types";

/** A new document gets its id here, so it can be changed before the server knows it. */
export type Write = Change | { op: "add"; path: string; id: string; fields: Fields };

export const SERVER_TIMESTAMP = { serverTimestamp: true };

const pathOf = (write: Write) => (write.op === "add" ? `${write.path}/${write.id}` : write.path);

/** Whether `path` is the written document or its collection. */
export function concerns(write: Write, path: string): boolean {
  const document = pathOf(write);
  return document === path || document.slice(0, document.lastIndexOf("/")) === path;
}

/** The documents at `path` as they will be after the writes. Applying one twice does no harm. */
export function afterWrites(path: string, stored: LiveDocument[], writes: Write[]): LiveDocument[] {
  const documents = new Map(stored.map(({ id, fields }) => [id, fields]));
  for (const write of writes.filter((one) => concerns(one, path))) {
    const id = pathOf(write).split("/").at(-1) ?? "";
    const held = documents.get(id);
    if (write.op === "delete") documents.delete(id);
    else if (write.op === "add") documents.set(id, held ?? unfilled(write.fields));
    else if (held) documents.set(id, { ...held, ...unfilled(write.fields) });
  }
  return [...documents]
    .map(([id, fields]) => ({ id, fields }))
    .sort((one, other) => (one.id < other.id ? -1 : 1));
}

function unfilled(fields: Fields): Fields {
  const entries = Object.entries(fields);
  return Object.fromEntries(
    entries.map(([name, value]) => [name, value === SERVER_TIMESTAMP ? null : value]),
  );
}
