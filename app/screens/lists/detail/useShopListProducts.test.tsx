import { act, renderHook } from "@testing-library/react";
import type { PropsWithChildren } from "react";
import { Provider } from "react-redux";
import { expect, test, vi } from "vitest";
import { useShopListProducts } from "@/screens/lists/detail/useShopListProducts";
import type { ItemState, ListItem } from "@/services/lists/types";
import { setShopListProducts } from "@/store/lists/shopList";
import { store } from "@/store/store";

const withStore = ({ children }: PropsWithChildren) => (
  <Provider store={store}>{children}</Provider>
);

test("a ticked item goes down later, and one that is taken up again goes up at once", async () => {
  vi.useFakeTimers();
  const { result } = renderHook(useShopListProducts, { wrapper: withStore });
  const states: Record<string, ItemState> = { Pan: "pending", Leche: "pending", Yerba: "pending" };
  async function tick(changed: typeof states) {
    const items = Object.entries(Object.assign(states, changed));
    const listed = items.map(([id, state]) => ({ id, name: id, state, userId: "7" }) as ListItem);
    await act(async () => store.dispatch(setShopListProducts(listed)));
  }
  const rows = () => result.current.sortedProducts.map(({ id }) => id).join();
  await tick({});
  await act(() => vi.advanceTimersByTimeAsync(2000));

  await tick({ Pan: "completed" });
  expect(rows()).toBe("Pan,Leche,Yerba");
  await act(() => vi.advanceTimersByTimeAsync(2000));
  expect(rows()).toBe("Leche,Yerba,Pan");
  await tick({ Pan: "pending" });
  expect(rows()).toBe("Pan,Leche,Yerba");
  vi.useRealTimers();
});
