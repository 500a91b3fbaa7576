// @vitest-environment node
import { afterAll, beforeAll, beforeEach, expect, test } from "vitest";
import { allProducts } from "../catalog/catalog";
import type { homeContent, homeProducts } from "../catalog/home";
import type { megaMenu } from "../catalog/menu";
import type { ProductAnswer } from "../catalog/productAnswer";
import { samples } from "../catalog/samples";
import type { search } from "../catalog/search";
import { setClock } from "../clock";
import { openSession } from "../commerce";
import { calls, reset } from "../control";
import { people } from "../people";
import { startSandbox } from "../server";

type Found = Omit<ReturnType<typeof search>, "products"> & { products: ProductAnswer[] };

const SEARCH = "POST /catalog/products/search";
const everything = {
  categoryPath: [""],
  fullText: null,
  brands: [],
  promotions: null,
  facets: null,
  priceRange: null,
  productClusterId: null,
  orderBy: null,
  pagination: { page: 1, size: 50 },
};

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
let token = "";

function logIn(nth = 0) {
  const person = people()[nth];
  token = person ? openSession(person).token : "";
}

beforeAll(async () => {
  sandbox = await startSandbox({ port: 0 });
});
beforeEach(() => {
  reset();
  logIn();
});
afterAll(() => sandbox.close());

function send(call: string, body?: object) {
  const [method, path = ""] = call.split(" ");
  return fetch(sandbox.address + (path.startsWith("/_v") ? path : `/commerce/v1${path}`), {
    method,
    headers: { "content-type": "application/json", "x-customer-session": token },
    body: JSON.stringify(body),
  });
}

async function ask<Answer>(call: string, body?: object): Promise<Answer> {
  const answer = await send(call, body);
  expect(answer.status, call).toBe(200);
  return answer.json();
}

const find = (request: object) => ask<Found>(SEARCH, { ...everything, ...request });
const productPage = (id: string) => ask<ProductAnswer>(`GET /catalog/products/${id}`);
const priceOf = ({ items }: ProductAnswer) => items[0]?.sellers[0]?.commertialOffer.price ?? 0;

test("paging gives every product exactly once, in the order asked for", async () => {
  const listed: ProductAnswer[] = [];
  for (let page = 1; page <= Math.ceil(allProducts().length / 50) + 1; page++) {
    const found = await find({ orderBy: "PRICE_ASC", pagination: { page, size: 50 } });
    listed.push(...found.products);
  }

  expect(listed.map(({ productId }) => productId).sort()).toEqual(
    allProducts()
      .map(({ id }) => id)
      .sort(),
  );
  expect(listed.map(priceOf)).toEqual(listed.map(priceOf).sort((one, other) => one - other));
});

test("values of one facet are alternatives, other facets and the price narrow down", async () => {
  const drinks = { categoryPath: ["bebidas"] };
  const facets = [
    { key: "brand", value: "chispola", name: "Chispola" },
    { key: "brand", value: "norvale", name: "Norvale" },
    { key: "category-2", value: "gaseosas", name: "Gaseosas" },
  ];
  const found = await find({ ...drinks, facets, priceRange: { minPrice: 2290, maxPrice: 2990 } });

  expect(found.products.map(({ productName }) => productName)).toEqual([
    "Gaseosa cola retornable Chispola 2 L",
    "Gaseosa cola Norvale 3 L",
  ]);
  expect(found.facetResults).toEqual((await find(drinks)).facetResults);
});

test.each<[string, string, object | undefined, number]>([
  ["a missing field", SEARCH, { ...everything, brands: undefined }, 400],
  ["an unknown field", SEARCH, { ...everything, text: "leche" }, 400],
  ["a path that is no list", SEARCH, { ...everything, categoryPath: "almacen" }, 400],
  ["an unknown order", SEARCH, { ...everything, orderBy: "CHEAPEST" }, 400],
  ["page 0", SEARCH, { ...everything, pagination: { page: 0, size: 10 } }, 400],
  ["a price as text", SEARCH, { ...everything, priceRange: { minPrice: "1", maxPrice: 2 } }, 400],
  ["a suggestion without text", `${SEARCH}/intelligent`, { fullText: "leche" }, 400],
  ["a SKU's id as a product's", `GET /catalog/products/${samples.plain.id}`, undefined, 404],
  [
    "a favourite that isn't sold",
    "POST /customer/favorites",
    { productId: "1", sku: "1", productTitle: "" },
    404,
  ],
  [
    "another operation",
    "POST /_v/private/graphql/v1",
    { query: "{ me }", variables: { audio: "AA==" } },
    400,
  ],
])("%s is refused", async (_, call, body, status) => {
  expect((await send(call, body)).status).toBe(status);
});

test.each(["megamenu", "home", "home/bank-promotions", "products/search/top-searches"])(
  "%s needs a customer session",
  async (path) => {
    token = "";
    expect((await send(`GET /catalog/${path}`)).status).toBe(403);
  },
);

test("a favourite shows on its product for that customer only, until it is removed", async () => {
  const { id, name, skus } = samples.colorOnly.product;
  const isFavorite = async () => (await productPage(id)).favoriteStatus.isFavorite;

  await send("POST /customer/favorites", { productId: id, sku: skus[1]?.id, productTitle: name });
  expect(await isFavorite()).toBe(true);
  logIn(1);
  expect(await isFavorite()).toBe(false);
  logIn(0);
  await send(`DELETE /customer/favorites?product-id=${id}&sku=${skus[0].id}`);
  expect(await isFavorite()).toBe(false);
});

test("everything that the menu and the home lead to has products", async () => {
  const { menus } = await ask<ReturnType<typeof megaMenu>>("GET /catalog/megamenu");
  const home = await ask<ReturnType<typeof homeContent>>("GET /catalog/home");
  const more = await ask<ReturnType<typeof homeProducts>>("GET /catalog/home/products");
  const adverts = [
    ...home.hero,
    ...home.chips,
    ...home.banners,
    ...home.timerBanner,
    ...more.promotionsBanner,
  ];
  const targets = [
    ...menus
      .flatMap((menu) => [menu, ...menu.menus])
      .map((entry) => ({ ...entry, productClusterId: entry.clusterId })),
    ...adverts.flatMap(({ variants }) => [...variants]),
  ];

  for (const { productClusterId, categoryPath } of targets) {
    const target = productClusterId
      ? { productClusterId }
      : { categoryPath: [categoryPath].flat() };
    const found = await find({ ...target, pagination: { page: 1, size: 1 } });
    expect(found.pagination.totalResults, JSON.stringify(target)).toBeGreaterThan(2);
  }
});

test.each(["2027-01-01T00:00:01-03:00", "2027-02-28T23:59:00-03:00"])(
  "the countdown's banner runs at %s",
  async (time) => {
    setClock(time);
    const { timerBanner } = await ask<ReturnType<typeof homeContent>>("GET /catalog/home");
    const { from = "", to = "" } = timerBanner[0]?.variants[0] ?? {};
    expect(from < time && time < to).toBe(true);
  },
);

test("the pictures of the home and of a product are served, and left out of the log", async () => {
  const answers = [await ask("GET /catalog/home"), await productPage(samples.twoForOne.product.id)];
  const addresses = new Set(JSON.stringify(answers).match(/http[^"]+\.webp/g));

  expect(addresses.size).toBeGreaterThan(10);
  for (const address of addresses) {
    const picture = await fetch(address);
    expect(picture.headers.get("content-type"), address).toBe("image/webp");
    expect((await picture.text()).slice(0, 12), address).toContain("WEBP");
  }
  expect(calls()).toHaveLength(2);
}, 120_000);

test.each([
  `products/${samples.noPicture.id}/small/front`,
  "banners/constructor",
  "art/..%2Fart%2Fenvio",
  "tiles/0",
])("there is no picture %s", async (path) => {
  expect((await fetch(`${sandbox.address}/pictures/${path}.webp`)).status).toBe(404);
});

test.each([
  ["AAEC", "leche"],
  ["data:audio/m4a;base64,AAEC", "leche"],
  ["file:///cache/voice.m4a", null],
])("the audio %s is transcribed as %s", async (audio, transcript) => {
  const query = "mutation transcribe($audio: String!) { transcribe(audio: $audio) { transcript } }";
  expect(await ask("POST /_v/private/graphql/v1", { query, variables: { audio } })).toMatchObject({
    data: { transcribe: { success: transcript !== null, transcript } },
  });
});

test("the personal shopper greets by name and takes no markup from it", async () => {
  const page = await fetch(`${sandbox.address}/shopper?nombre_cliente=%3Cb%3EAna&id_tienda=12`);
  expect(await page.text()).toContain("¡Hola, &lt;b&gt;Ana!");
});

test("bank promotions hold until the end of the shop's month", async () => {
  setClock("2028-02-29T23:30:00-03:00");
  const answer = await ask("GET /catalog/home/bank-promotions");
  expect(JSON.stringify(answer)).toContain("Válido los martes hasta el 29/2/2028");
});
