import { readFile } from "node:fs/promises";
import path from "node:path";
import type { FastifyInstance } from "fastify";
import { banners } from "../catalog/banners";
import { skuNamed, skuOf } from "../catalog/catalog";
import { showcaseOf } from "../catalog/collections";
import { refuse } from "../http";
import { SIZES, viewsOf } from "../pictures/addresses";
import { drawnOnce } from "../pictures/cache";

/** Imports the drawing code with the first picture to draw, so that the sandbox starts sooner. */
const studio = () => import("../pictures/pictures");

const missing = () => refuse(404, "No such picture");

const entryOf = <Value>(table: Record<string, Value>, name: string) =>
  Object.entries(table).find(([key]) => key === name)?.[1] ?? missing();

type Named = { Params: { name: string } };

function art(name: string) {
  if (!/^[a-z-]+$/.test(name)) missing();
  const file = path.join(import.meta.dirname, "../pictures/art", `${name}.svg`);
  return readFile(file, "utf8").catch(missing);
}

const drawn = (drawing: string) =>
  drawnOnce(drawing, async () => (await studio()).artPicture(drawing));

function pictures(app: FastifyInstance) {
  app.addHook("onSend", async (_request, reply) => {
    if (reply.statusCode === 200) reply.type("image/webp").header("cache-control", "max-age=86400");
  });

  app.get<{ Params: { id: string; size: string; name: string } }>(
    "/products/:id/:size/:name.webp",
    ({ params }) => {
      const sku = skuOf(params.id) ?? missing();
      const drawing = sku.drawing ?? missing();
      const view = viewsOf(sku).find((one) => one === params.name) ?? missing();
      const width = entryOf(SIZES, params.size);
      return drawnOnce([drawing, view, width], async () =>
        (await studio()).productPicture(drawing, view, width),
      );
    },
  );

  app.get<Named>("/tiles/:name.webp", ({ params }) => {
    const drawings = showcaseOf(params.name);
    if (drawings.length === 0) missing();
    return drawnOnce(drawings, async () => (await studio()).tilePicture(drawings));
  });

  app.get<Named>("/banners/:name.webp", ({ params }) => {
    const banner = entryOf(banners, params.name);
    const drawings = banner.shows.flatMap((name) => skuNamed(name).drawing ?? []);
    return drawnOnce([banner, drawings], async () =>
      (await studio()).bannerPicture(banner, drawings),
    );
  });

  app.get<Named>("/art/:name.webp", async ({ params }) => drawn(await art(params.name)));

  app.get<Named>("/categories/:name.webp", async ({ params: { name } }) => {
    const emblem = `<g transform="translate(220 10) scale(.8)">${await art(name)}</g>`;
    return drawn((await art(`${name}-franja`)).replace("</svg>", `${emblem}</svg>`));
  });
}

export function routes(app: FastifyInstance) {
  app.register(async (scope) => pictures(scope), { prefix: "/pictures" });
}
