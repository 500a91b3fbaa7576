import { act, renderHook, waitFor } from "@testing-library/react";
import type { ReactNode } from "react";
import { Provider } from "react-redux";
import { expect, test } from "vitest";
import { calls, next } from "../../../../sandbox/control";
import { startShopLogic } from "../../../../tests/shared/shopLogic";

const searches = () =>
  calls().flatMap(({ path, body }) => (path.endsWith("/products/search") ? [body] : []));

async function openList() {
  const store = await startShopLogic();
  const { usePLPSearch } = await import("@/screens/catalog/list/usePLPSearch");
  const { setDepartment } = await import("@/store/catalog/department");
  const catalog = await import("@/store/catalog/catalog");
  store.dispatch(setDepartment("almacen"));
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );
  const navigation = { navigate() {}, setParams() {} };
  const { result } = renderHook(() => usePLPSearch({ navigation }), { wrapper });

  async function after(change: () => unknown) {
    const before = searches().length;
    act(() => void change());
    await waitFor(() => expect(result.current.pages.step).toBe("ready"), { timeout: 10_000 });
    return searches().slice(before);
  }
  expect(await after(() => {})).toMatchObject([{ categoryPath: ["almacen"] }]);
  return { ...catalog, setDepartment, dispatch: store.dispatch, list: result, after };
}

test("a department takes the place of a term and of the filters; the one on show asks nothing", async () => {
  const { dispatch, setDepartment, setAppliedOrderBy, list, after } = await openList();
  const choose = () => dispatch(setDepartment("almacen"));
  expect(await after(choose)).toEqual([]);

  const search = () => list.current.handleSelectHistoryOrTrending("leche");
  expect(await after(search)).toMatchObject([{ fullText: "leche", categoryPath: null }]);
  expect(await after(search)).toHaveLength(1);
  await after(() => dispatch(setAppliedOrderBy("NAME_ASC")));
  expect(await after(choose)).toMatchObject([
    { fullText: null, categoryPath: ["almacen"], orderBy: null },
  ]);
  expect(
    await after(() => dispatch(setDepartment({ value: "7", isClusterId: true }))),
  ).toMatchObject([{ categoryPath: null, productClusterId: "7" }]);
});

test("a burst asks for one page, and a page that a filter overtakes adds nothing", async () => {
  const { dispatch, setAppliedOrderBy, list, after } = await openList();
  const { loadNextPage } = list.current.pages;
  expect(await after(() => [loadNextPage(), loadNextPage()])).toMatchObject([
    { pagination: { page: 2 } },
  ]);

  next({ match: "POST /products/search", times: 1, delayMs: 600 });
  act(() => void list.current.pages.loadNextPage());
  await waitFor(() => expect(searches()).toHaveLength(3), { timeout: 10_000 });
  expect(await after(() => dispatch(setAppliedOrderBy("PRICE_ASC")))).toMatchObject([
    { orderBy: "PRICE_ASC", pagination: { page: 1 } },
  ]);
  const { rows } = list.current;
  await waitFor(() => expect(calls().every(({ status }) => status)).toBe(true), {
    timeout: 10_000,
  });
  expect(list.current.rows).toBe(rows);
  expect(new Set(rows?.map(({ id }) => id)).size).toBeLessThanOrEqual(10);
});

test("a page of nothing but sold-out products leads on to the next, and a failure there is told", async () => {
  const { dispatch, setAppliedOrderBy, list, after } = await openList();
  const soldOut = {
    productId: 1,
    items: [{ sellers: [{ commertialOffer: { availableQuantity: 0 } }] }],
  };
  const page = { products: [soldOut], pagination: { totalResults: 88 } };
  next({ match: "POST /products/search", times: 2, body: page });
  expect(await after(() => dispatch(setAppliedOrderBy("NAME_ASC")))).toMatchObject(
    [1, 2, 3].map((page) => ({ pagination: { page } })),
  );
  expect(list.current.rows).not.toHaveLength(0);

  next({ match: "POST /products/search", times: 1, body: page });
  next({ match: "POST /products/search", times: 2, cut: true });
  act(() => void dispatch(setAppliedOrderBy("NAME_DESC")));
  await waitFor(() => expect(list.current.pages.step).toBe("stalled"), { timeout: 10_000 });
  expect(list.current.pages).toMatchObject({ problem: "cannot-connect", isSearching: false });
});

test("a page without products ends the list, whatever total it names", async () => {
  const { dispatch, setAppliedOrderBy, after } = await openList();
  const page = { products: [], pagination: { totalResults: 5000 } };
  next({ match: "POST /products/search", times: 1, body: page });
  expect(await after(() => dispatch(setAppliedOrderBy("NAME_ASC")))).toHaveLength(1);
});
