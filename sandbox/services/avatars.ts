import { readFile } from "node:fs/promises";
import path from "node:path";
import type { FastifyInstance, FastifyRequest } from "fastify";
import { exactly, originOf, refuse } from "../http";
import { signedIn } from "../people";

/** The files of `data/avatars`. An avatar's id is its place in this list, counted from 1. */
const NAMES =
  "sofia mateo carmen hector valentina bruno amira kenji luz tomas carpincho matecito mishi pancho".split(
    " ",
  );

function catalogue(request: FastifyRequest) {
  signedIn(request);
  return NAMES.map((name, index) => ({
    av_id: index + 1,
    av_filename: `${originOf(request)}/pictures/avatars/${name}.svg`,
  }));
}

function avatarOf(request: FastifyRequest, id: string) {
  const avatar = catalogue(request).find(({ av_id }) => String(av_id) === id);
  return avatar ?? refuse(404, "No existe ese avatar");
}

export function routes(app: FastifyInstance) {
  app.get("/backend/app/avatar", (request) => ({ data: catalogue(request) }));

  app.get<{ Params: { id: string } }>("/backend/app/avatar/:id", (request) => ({
    data: avatarOf(request, request.params.id),
  }));

  app.put<{ Querystring: { avatarId: string } }>(
    "/backend/app/avatar/user",
    { schema: { querystring: exactly({ avatarId: "string" }) } },
    (request) => {
      const { user } = signedIn(request);
      user.userAvatarId = avatarOf(request, request.query.avatarId).av_id;
      return { data: user };
    },
  );

  app.get<{ Params: { name: string } }>("/pictures/avatars/:name.svg", async (request, reply) => {
    const { name } = request.params;
    if (!NAMES.includes(name)) refuse(404, "No such picture");
    const picture = await readFile(path.join(import.meta.dirname, `../data/avatars/${name}.svg`));
    return reply.type("image/svg+xml").header("cache-control", "max-age=86400").send(picture);
  });
}
