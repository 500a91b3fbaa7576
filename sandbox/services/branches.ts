import type { FastifyInstance, FastifyRequest } from "fastify";
import {
  branchOf,
  choiceOf,
  choicesOf,
  localityOf,
  storeAround,
  storeWithBranchNumber,
  TYPES,
} from "../branches/branches";
import { POSITION_QUERY, type PositionQuery, positionOf } from "../branches/positionQuery";
import { plain } from "../catalog/words";
import { type Store, stores } from "../data/stores";
import { exactly, filled, only, refuse } from "../http";
import { storesWithin } from "../logistics/coverage";
import { signedIn } from "../people";

const BRANCHES = "/backend/app/branches";
const NEARBY_KILOMETRES = 5;
const MOST_LAST_SEEKS = 5;

const type = { enum: Object.values(TYPES) };

const namesOf = (names: string[]) => [...new Set(names)].sort((a, b) => a.localeCompare(b, "es"));
const provinces = namesOf(stores.map(({ province }) => province));

const isOfType = (store: Store, wanted?: string) => !wanted || TYPES[store.format] === wanted;

const storeAt = (number: string) =>
  storeWithBranchNumber(number) ?? refuse(404, "Sucursal no encontrada");

/** Guests may call without a token, but a token that is sent must be valid. */
function listOf(found: Store[], numberField: "number" | "br_number", request: FastifyRequest) {
  const person = request.headers.authorization ? signedIn(request) : undefined;
  return { data: found.map((store) => branchOf(store, numberField, person)) };
}

export function routes(app: FastifyInstance) {
  placeRoutes(app);
  searchRoutes(app);
  choiceRoutes(app);
}

function placeRoutes(app: FastifyInstance) {
  app.get("/backend/app/location/provinces", () => ({
    data: provinces.map((name, index) => ({ id: index + 1, name })),
  }));

  app.get<{ Params: { id: string } }>("/backend/app/location/cities/:id", ({ params }) => {
    const id = Number(params.id);
    const province = provinces[id - 1] ?? refuse(404, "Provincia no encontrada");
    const cities = namesOf(stores.filter((store) => store.province === province).map(localityOf));
    return { data: cities.map((ct_name, index) => ({ ct_id: id * 100 + index, ct_name })) };
  });
}

function searchRoutes(app: FastifyInstance) {
  app.get<{ Querystring: { province?: string; locality?: string; type?: string } }>(
    BRANCHES,
    { schema: { querystring: only({}, { province: filled, locality: filled, type }) } },
    (request) => {
      const { province, locality, type } = request.query;
      const found = stores.filter(
        (store) =>
          (!province || store.province === province) &&
          (!locality || localityOf(store) === locality) &&
          isOfType(store, type),
      );
      return listOf(found, "number", request);
    },
  );

  app.get<{ Querystring: { address: string; type?: string } }>(
    `${BRANCHES}/search`,
    { schema: { querystring: only({ address: filled }, { type }) } },
    (request) => {
      const words = plain(request.query.address).split(/[\s.,]+/);
      const found = stores.filter((store) => {
        const { street, streetNumber, name, locality, province } = store;
        const known = plain([street, streetNumber, name, locality, province].join(" "));
        return words.every((word) => known.includes(word)) && isOfType(store, request.query.type);
      });
      return listOf(found, "br_number", request);
    },
  );

  app.get<{ Querystring: PositionQuery & { isPriceList: string } }>(
    `${BRANCHES}/nearby`,
    {
      schema: {
        querystring: only({ ...POSITION_QUERY, isPriceList: { enum: ["true", "false"] } }),
      },
    },
    (request) => {
      const position = positionOf(request.query);
      const near = storesWithin(NEARBY_KILOMETRES, position);
      // "Calculadora de compras" gets only the branch whose prices its list will have.
      const isWanted = (store: Store) =>
        request.query.isPriceList === "false" || store === storeAround(position);
      return listOf(near.filter(isWanted), "br_number", request);
    },
  );
}

function choiceRoutes(app: FastifyInstance) {
  app.get(`${BRANCHES}/last_seeks`, (request) => {
    const person = signedIn(request);
    return { data: choicesOf(person).lastSeeks.map((store) => choiceOf(store, person)) };
  });

  app.post<{ Body: { branchId: string } }>(
    `${BRANCHES}/last_seeks`,
    { schema: { body: exactly({ branchId: "string" }) } },
    (request) => {
      const person = signedIn(request);
      const store = storeAt(request.body.branchId);
      const choices = choicesOf(person);
      choices.lastSeeks = [...new Set([store, ...choices.lastSeeks])].slice(0, MOST_LAST_SEEKS);
      return { data: choiceOf(store, person) };
    },
  );

  app.get(`${BRANCHES}/favorite`, (request) => {
    const person = signedIn(request);
    const { favorite } = choicesOf(person);
    return { data: favorite ? choiceOf(favorite, person) : null };
  });

  app.patch<{ Body: { branch: string; favorite: boolean } }>(
    `${BRANCHES}/favorite`,
    { schema: { body: exactly({ branch: "string", favorite: "boolean" }) } },
    (request) => {
      const person = signedIn(request);
      const store = storeAt(request.body.branch);
      choicesOf(person).favorite = request.body.favorite ? store : undefined;
      return { data: choiceOf(store, person) };
    },
  );
}
