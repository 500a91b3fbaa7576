import type { FastifyInstance } from "fastify";
import { exactly, only } from "../http";
import { commit, placeAt, snapshotOf, type Write } from "../lists/documents";
import { isMember } from "../lists/lists";
import { signedIn } from "../people";

type AtPath = { Querystring: { path: string } };

const atPath = { schema: { querystring: exactly({ path: "string" }) } };

const write = only(
  { op: { enum: ["add", "update", "delete"] }, path: { type: "string" } },
  { id: { type: "string", pattern: "^[\\w-]+$" }, fields: { type: "object" } },
);

/** Stands in for Firestore, which holds the names and items of shopping lists. */
export function routes(app: FastifyInstance) {
  app.post<{ Body: { writes: Write[] } }>(
    "/documents/commit",
    { schema: { body: only({ writes: { type: "array", items: write } }) } },
    async (request) => commit(request.body.writes, signedIn(request)),
  );

  app.get<AtPath>("/documents/read", atPath, async (request) =>
    snapshotOf(placeAt(request.query.path, signedIn(request))),
  );

  app.get<AtPath>("/documents/listen", atPath, (request, reply) => {
    const person = signedIn(request);
    const place = placeAt(request.query.path, person);
    const stream = reply.hijack().raw;
    const stop = () => place.list.watchers.delete(tell);

    function tell() {
      if (isMember(place.list, person)) {
        stream.write(`${JSON.stringify(snapshotOf(place))}\n`);
        return;
      }
      stop();
      stream.end();
    }

    stream.writeHead(200, { "content-type": "application/x-ndjson", "cache-control": "no-store" });
    stream.on("close", stop);
    place.list.watchers.add(tell);
    tell();
  });
}
