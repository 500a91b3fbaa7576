import type { CDPSession } from "playwright-core";

type Snapshot = {
  snapshot: { meta: { node_fields: string[]; node_types: [string[]] } };
  nodes: number[];
  strings: string[];
};

/** The engine compiles more of what runs often, whatever the app keeps. */
const CODE = ["code", "object shape", "hidden"];

/** Among these is the record of all calls that the bench's own connection makes the browser keep. */
const THE_BROWSERS = ["native", "synthetic"];

/** The bytes that the page's scripts hold, apart from those that the engine spends on running them. */
export async function heapOf(devtools: CDPSession) {
  const chunks: string[] = [];
  devtools.on("HeapProfiler.addHeapSnapshotChunk", ({ chunk }) => chunks.push(chunk));
  await devtools.send("HeapProfiler.takeHeapSnapshot");
  const { snapshot, nodes, strings }: Snapshot = JSON.parse(chunks.join(""));
  const { node_fields: fields, node_types: types } = snapshot.meta;
  const field = (node: number, name: string) => nodes[node + fields.indexOf(name)] ?? 0;

  const heap = { data: 0, code: 0, strings };
  for (let node = 0; node < nodes.length; node += fields.length) {
    const type = types[0][field(node, "type")] ?? "";
    if (THE_BROWSERS.includes(type)) continue;
    heap[CODE.includes(type) ? "code" : "data"] += field(node, "self_size");
  }
  return heap;
}
