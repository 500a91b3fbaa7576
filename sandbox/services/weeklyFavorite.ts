import type { FastifyInstance } from "fastify";
import { allProducts } from "../catalog/catalog";
import type { Category } from "../catalog/types";
import { argentineTime, DAY, now } from "../clock";
import { scenario } from "../control";
import type { Person } from "../data/people";
import {
  conditionsOf,
  EARLIER_CHOICES,
  MOST_CHOSEN,
  OFFERS,
  RUNNING_CHOICE,
} from "../data/weeklyFavorites";
import { exactly, originOf, refuse } from "../http";
import { signedIn } from "../people";
import { artUrl, categoryUrl, tileUrl } from "../pictures/addresses";
import { kept, keptFor } from "../state";

const PATH = "/backend/app/favorite";

type Shelf = Category & { department: Category; offer: (typeof OFFERS)[number] };
type Choice = { shelf: Shelf; time: Date; spent: number };

const shelves = kept((): Shelf[] =>
  OFFERS.flatMap((offer) => {
    const found = new Map<string, Shelf>();
    for (const { categories } of allProducts()) {
      const [department, shelf] = categories;
      if (department?.path !== offer.path || !shelf) continue;
      found.set(shelf.id, { ...shelf, department, offer });
    }
    return [...found.values()];
  }),
);

const shelfNamed = (name: string) =>
  shelves().find((shelf) => shelf.name === name) ?? refuse(500, `No shelf "${name}"`);

const hasRunningFavorite = scenario("running-favorite");

/** The newest comes first. */
const choicesOf = keptFor(({ user }: Person): Choice[] => {
  const running = hasRunningFavorite() && user.dni === RUNNING_CHOICE.dni ? [RUNNING_CHOICE] : [];
  return [...running, ...(EARLIER_CHOICES[user.dni] ?? [])].map(({ shelf, weeksAgo, spent }) => ({
    shelf: shelfNamed(shelf),
    time: new Date(now().getTime() - weeksAgo * 7 * DAY),
    spent,
  }));
});

/** The last second of the week's Sunday, in Argentina's time. */
function endOfWeek(time: Date): string {
  const day = new Date(argentineTime(time).slice(0, 10));
  const sunday = new Date(day.getTime() + ((7 - day.getUTCDay()) % 7) * DAY);
  return `${sunday.toISOString().slice(0, 10)}T23:59:59-03:00`;
}

const isInForce = ({ time }: Choice) => argentineTime(now()) <= endOfWeek(time);

function subcategoryOf({ id, name, offer }: Shelf, origin: string) {
  const limit = `$${offer.cap.toLocaleString("es-AR")}`;
  return {
    id,
    name,
    benefit: `${offer.percent}%`,
    limit,
    tyc: conditionsOf(name, offer.percent, limit),
    published: true,
    url: categoryUrl(origin, offer.art),
    iconUrl: tileUrl(origin, id),
  };
}

function looksOf({ department, offer }: Shelf, origin: string) {
  return {
    name: department.name,
    url: categoryUrl(origin, offer.art),
    iconUrl: artUrl(origin, offer.art),
    backgroundUrl: artUrl(origin, `${offer.art}-franja`),
  };
}

function categoriesAt(origin: string) {
  const oneOfEach = new Map(shelves().map((shelf) => [shelf.department.id, shelf]));
  return [...oneOfEach].map(([id, shelf]) => ({
    id,
    ...looksOf(shelf, origin),
    subcategories: shelves()
      .filter(({ department }) => department.id === id)
      .map((each) => subcategoryOf(each, origin)),
  }));
}

function offers(app: FastifyInstance) {
  app.get(`${PATH}/benefit`, () => ({
    data: `${Math.max(...OFFERS.map(({ percent }) => percent))}%`,
  }));

  app.get(`${PATH}/categories`, (request) => {
    signedIn(request);
    return { data: categoriesAt(originOf(request)) };
  });

  app.get<{ Params: { id: string } }>(`${PATH}/subcategory/:id`, (request) => {
    signedIn(request);
    const category = categoriesAt(originOf(request)).find(({ id }) => id === request.params.id);
    return { data: category?.subcategories ?? refuse(404, "No existe esa categoría") };
  });

  app.get(`${PATH}/topFavCategories`, (request) => {
    signedIn(request);
    const data = MOST_CHOSEN.map(shelfNamed).map((shelf) => ({
      ...subcategoryOf(shelf, originOf(request)),
      categoryTitle: shelf.department.name,
    }));
    return { data };
  });
}

function choices(app: FastifyInstance) {
  app.get(`${PATH}/user/favorite`, (request) => {
    const [choice] = choicesOf(signedIn(request));
    if (!choice) return { data: null };
    const data = {
      subcategory: subcategoryOf(choice.shelf, originOf(request)),
      promoVarsData: { value: choice.shelf.offer.cap - choice.spent },
      isValid: isInForce(choice),
      dateSelected: choice.time.toISOString(),
      expirationDate: endOfWeek(choice.time),
    };
    return { data };
  });

  app.post<{ Body: { subcategoryId: string } }>(
    `${PATH}/user`,
    { schema: { body: exactly({ subcategoryId: "string" }) } },
    (request) => {
      const made = choicesOf(signedIn(request));
      const shelf =
        shelves().find(({ id }) => id === request.body.subcategoryId) ??
        refuse(404, "No existe esa subcategoría");
      if (made.some(isInForce)) refuse(441, "Ya elegiste tu favorito de esta semana");
      made.unshift({ shelf, time: now(), spent: 0 });
      return { data: { subcategoryId: shelf.id } };
    },
  );

  app.get(`${PATH}/last-three-subcategories`, (request) => {
    const chosen = new Set(choicesOf(signedIn(request)).map(({ shelf }) => shelf));
    const data = [...chosen].slice(0, 3).map((shelf) => ({
      ...looksOf(shelf, originOf(request)),
      subcategory: subcategoryOf(shelf, originOf(request)),
      categoryTitle: shelf.department.name,
      isEcommerce: shelf.offer.path === "almacen",
    }));
    return { data };
  });
}

export function routes(app: FastifyInstance) {
  offers(app);
  choices(app);
}
