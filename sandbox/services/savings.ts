import type { FastifyInstance } from "fastify";
import { argentineTime, now } from "../clock";
import { originOf } from "../http";
import { signedIn } from "../people";
import { artUrl } from "../pictures/addresses";

const MONTHS =
  "Enero Febrero Marzo Abril Mayo Junio Julio Agosto Septiembre Octubre Noviembre Diciembre".split(
    " ",
  );

const CATEGORIES = [
  { title: "Almacén", art: "almacen" },
  { title: "Bebidas", art: "bebidas" },
  { title: "Lácteos", art: "lacteos" },
  { title: "Limpieza", art: "limpieza" },
  { title: "Frutas y verduras", art: "frutas-y-verduras" },
  { title: "Otros" },
];

/** In cents, this month first: what was bought, and what was saved in each category. */
const HISTORY = [
  { bought: 28_645_030, saved: [1_482_055, 936_010, 611_999, 0, 287_540, 104_525] },
  { bought: 34_120_875, saved: [1_905_020, 1_240_000, 702_550, 845_090, 0, 0] },
  { bought: 21_980_000, saved: [1_120_045, 0, 534_010, 398_000, 0, 0] },
  { bought: 0, saved: [] },
  { bought: 30_455_010, saved: [1_610_000, 880_075, 455_020, 620_000, 310_050, 99_900] },
  { bought: 17_302_560, saved: [905_030, 0, 410_000, 0, 0, 62_015] },
];

export function routes(app: FastifyInstance) {
  app.get("/backend/app/savings", (request) => {
    const isNewcomer = signedIn(request).addresses.length === 0;
    const today = new Date(`${argentineTime(now()).slice(0, 10)}T00:00:00Z`);
    const data = HISTORY.map((purchases, monthsAgo) => {
      const { bought, saved } = isNewcomer ? { bought: 0, saved: [] } : purchases;
      const first = new Date(Date.UTC(today.getUTCFullYear(), today.getUTCMonth() - monthsAgo));
      const month = MONTHS[first.getUTCMonth()];
      return {
        month,
        year: first.getUTCFullYear(),
        abbr: month?.slice(0, 3),
        totalAmount: bought / 100,
        totalSavings: saved.reduce((sum, cents) => sum + cents, 0) / 100,
        categories: CATEGORIES.map(({ title, art }, place) => ({
          title,
          icon: art ? artUrl(originOf(request), art) : "",
          saving: (saved[place] ?? 0) / 100,
        })),
      };
    });
    return { data };
  });
}
