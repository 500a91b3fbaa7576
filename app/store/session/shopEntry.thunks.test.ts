import { beforeEach, expect, test, vi } from "vitest";
import { setUser } from "@/store/core/user";
import type { FlowMode } from "@/store/session/ecommerce";
import { enterOnlineShop } from "@/store/session/shopEntry.thunks";
import { store } from "@/store/store";

const navigation = vi.hoisted(() => ({ route: "", navigate: vi.fn() }));

vi.mock("@/routes/ref", () => ({
  navigate: navigation.navigate,
  navigationRef: { isReady: () => navigation.route !== "", getRootState: () => undefined },
  getActiveRouteName: () => navigation.route,
}));

beforeEach(() => {
  localStorage.clear();
  navigation.navigate.mockClear();
});

type Start = { route?: string; wanted?: FlowMode; stored?: FlowMode; email?: string };

test.each<[Start, FlowMode, "shop" | "sheet"]>([
  [{ route: "FooterHome", email: "ana@x.ar", stored: "profile" }, "full", "shop"],
  [{ route: "FooterHome", email: "" }, "full", "sheet"],
  [{ route: "Profile", email: "ana@x.ar" }, "profile", "sheet"],
  [{ route: "FooterHome", wanted: "profile", email: "ana@x.ar" }, "profile", "sheet"],
  [{ route: "Savings", stored: "profile", email: "ana@x.ar" }, "profile", "sheet"],
  [{ route: "Savings", email: "ana@x.ar" }, "full", "shop"],
  [{}, "profile", "sheet"],
])("from %j the way is %s and opens the %s", async (start, mode, opened) => {
  const { route = "", wanted, stored, email } = start;
  navigation.route = route;
  if (stored) localStorage.setItem("EcommerceFlowMode", JSON.stringify(stored));
  const user = { id: 1, dni: 30111222, nombre: "Ana", apellido: "Paz", email: "ana@x.ar" };
  store.dispatch(setUser(email === undefined ? null : { ...user, emailEcommerce: email }));

  await store.dispatch(enterOnlineShop(wanted));
  expect(localStorage.getItem("EcommerceFlowMode")).toBe(JSON.stringify(mode));
  expect(store.getState().ecommerce.flowMode).toBe(mode);
  expect(navigation.navigate.mock.calls).toEqual(opened === "shop" ? [["Commerce"]] : []);
});
