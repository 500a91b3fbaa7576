import { expect, test } from "vitest";
import { allProducts } from "../../../sandbox/catalog/catalog";
import { samples } from "../../../sandbox/catalog/samples";
import { calls, hold } from "../../../sandbox/control";
import { startShopLogic } from "../../../tests/shared/shopLogic";

async function start() {
  const { dispatch, getState } = await startShopLogic();
  const thunks = await import("@/store/catalog/catalog.thunks");
  const actions = await import("@/store/catalog/catalog");
  const search = (fullText: string | null, page = 1) =>
    dispatch(
      thunks.searchProducts(
        {
          fullText,
          categoryPath: fullText ? null : [""],
          brands: [],
          promotions: null,
          facets: null,
          priceRange: null,
          productClusterId: null,
          orderBy: null,
          pagination: { page, size: 50 },
        },
        page > 1,
      ),
    );
  return { dispatch, search, state: () => getState().catalog, ...thunks, ...actions };
}

type Shop = Awaited<ReturnType<typeof start>>;

const cents = (pesos = 0) => Math.round(pesos * 100);

test("every product of the shop is listed at the price that the shop charges", async () => {
  const { search, state } = await start();
  for (let page = 1; page <= Math.ceil(allProducts().length / 50); page++) await search(null, page);

  const shown = state().searchResults?.map((row) => [
    row.itemId,
    [cents(row.price), cents(row.originalPrice), row.priceType],
  ]);
  const charged = allProducts()
    .flatMap(({ skus }) => skus.filter(({ stock }) => stock > 0))
    .map(({ id, price, listPrice, product }) => {
      const style = price < listPrice ? "discount" : "regular";
      const isForMembers = product.promotion?.kind === "member";
      return [id, [price, price < listPrice ? listPrice : 0, isForMembers ? "miNorvale" : style]];
    });
  expect(Object.fromEntries(shown ?? [])).toEqual(Object.fromEntries(charged));
});

const [MILK, PASTA] = [samples.plain.product, samples.otherPlain.product];

const questions = [
  {
    match: "POST /products/search",
    ask: (shop: Shop, { name }: typeof MILK) => shop.search(name),
    shown: ({ state }: Shop) => state().searchResults?.[0]?.id,
    clear: (shop: Shop) => shop.dispatch(shop.clearSearchResultsOnly()),
  },
  {
    match: "POST /search/intelligent",
    ask: (shop: Shop, { name }: typeof MILK) =>
      shop.dispatch(shop.searchProductsIntelligent({ text: name })),
    shown: ({ state }: Shop) => state().searchResultsIntelligent?.products[0]?.productId,
    clear: (shop: Shop) => shop.dispatch(shop.clearSearchResultsIntelligent()),
  },
  {
    match: "GET /catalog/products/",
    ask: (shop: Shop, { id }: typeof MILK) => shop.dispatch(shop.getProduct(id)),
    shown: ({ state }: Shop) => state().productData?.productId,
    clear: (shop: Shop) => shop.dispatch(shop.clearProductData()),
  },
];

const catalogCalls = () => calls().filter(({ path }) => path.includes("/catalog/"));
const raisedFlags = ({ state }: Shop) =>
  Object.entries(state()).filter(([name, value]) => /^(error|loading)/.test(name) && value);

test.each(questions)("$match: the later question wins", async ({ match, ask, shown, clear }) => {
  const shop = await start();
  for (const status of [undefined, 500]) {
    const asked = catalogCalls().length;
    const answer = hold(match, { status });
    const slow = ask(shop, MILK);
    await expect.poll(catalogCalls).toHaveLength(asked + 1);
    await ask(shop, PASTA);
    await answer();
    await slow;
    expect([shown(shop), raisedFlags(shop)]).toEqual([PASTA.id, []]);
  }

  const unwanted = ask(shop, MILK);
  clear(shop);
  await unwanted;
  expect([shown(shop), raisedFlags(shop)]).toEqual([undefined, []]);
});

test("an unknown product fails, and an id can't leave its place in the path", async () => {
  const shop = await start();
  for (const id of ["..", "", "../megamenu"]) {
    shop.dispatch(shop.clearProductData());
    await shop.dispatch(shop.getProduct(id));
    expect(raisedFlags(shop)).toEqual([["errorProductData", true]]);
  }
  expect(catalogCalls().map(({ path, status }) => [path, status])).toEqual([
    ["/commerce/v2/catalog/products/..%2Fmegamenu", 404],
  ]);
});

test("answers that come after a logout leave nothing", async () => {
  const shop = await start();
  const { logOut } = await import("@/store/core/logOut.thunks");
  const fresh = shop.state();
  const answer = hold("GET /catalog/", { times: 2 });
  const late = [shop.dispatch(shop.getMegaMenu()), shop.dispatch(shop.getTopSearches())];
  await expect.poll(catalogCalls).toHaveLength(2);
  await shop.dispatch(logOut());
  await answer();
  await Promise.all(late);
  expect(shop.state()).toEqual(fresh);
});
