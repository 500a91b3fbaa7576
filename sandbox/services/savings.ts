import type { FastifyInstance } from "fastify";
import { argentineTime, now } from "../clock";
import type { Person } from "../data/people";
import { originOf } from "../http";
import { signedIn } from "../people";
import { artUrl } from "../pictures/addresses";
import { purchasesOf, totalOf } from "../tickets/purchases";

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

/** Savings by category in per cent of what was paid. The months use the rows in turn. */
const SHARES = [
  [5.8, 3.7, 2.4, 0, 1.1, 0.4],
  [5.4, 3.5, 2, 2.4, 0, 0],
  [5.1, 0, 2.4, 1.8, 0, 0],
];

/** `saved` lists the savings by category, `savings` is their sum. All amounts are in cents. */
function monthOf(person: Person, month: string, monthsAgo: number) {
  const tickets = purchasesOf(person).filter(({ day }) => day.startsWith(month));
  const paid = tickets.reduce((sum, ticket) => sum + totalOf(ticket), 0);
  const shares = SHARES[monthsAgo % SHARES.length] ?? [];
  const saved = shares.map((share) => Math.round((paid * share) / 100));
  return { saved, savings: saved.reduce((sum, cents) => sum + cents, 0), paid };
}

export function routes(app: FastifyInstance) {
  app.get("/backend/app/savings", (request) => {
    const person = signedIn(request);
    const today = new Date(`${argentineTime(now()).slice(0, 10)}T00:00:00Z`);
    const data = Array.from({ length: 6 }, (_, monthsAgo) => {
      const first = new Date(Date.UTC(today.getUTCFullYear(), today.getUTCMonth() - monthsAgo));
      const { saved, savings, paid } = monthOf(person, first.toISOString().slice(0, 7), monthsAgo);
      const month = MONTHS[first.getUTCMonth()];
      return {
        month,
        year: first.getUTCFullYear(),
        abbr: month?.slice(0, 3),
        totalAmount: (paid + savings) / 100,
        totalSavings: savings / 100,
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
