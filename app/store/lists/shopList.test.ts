import { expect, it } from "vitest";
import type { ItemState } from "@/services/lists/types";
import { setShopListProducts, shopListSlice } from "@/store/lists/shopList";

const snapshot = (...states: ItemState[]) =>
  setShopListProducts(
    states.map((state, place) => ({
      id: `${place}`,
      name: "Pan",
      state,
      userId: "1",
      userName: "",
      userRole: "",
      createdAt: null,
      updatedAt: null,
    })),
  );

it("has a tick change one item, and a snapshot without news nothing", () => {
  const before = shopListSlice.reducer(undefined, snapshot("pending", "pending"));
  const ticked = shopListSlice.reducer(before, snapshot("completed", "pending"));
  expect(ticked.shopListProducts[0]?.state).toBe("completed");
  expect(ticked.shopListProducts[1]).toBe(before.shopListProducts[1]);
  expect(shopListSlice.reducer(ticked, snapshot("completed", "pending"))).toBe(ticked);
});
