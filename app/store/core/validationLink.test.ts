import { beforeEach, expect, test, vi } from "vitest";
import { navigate } from "@/routes/ref";
import { setUser } from "@/store/core/user";
import { followValidationLink } from "@/store/core/validationLink";
import { sessionEnded } from "@/store/sessionEnded";
import { store } from "@/store/store";

vi.mock("@/routes/ref", () => ({ navigate: vi.fn() }));

const ana = { id: 1, dni: 30111222, nombre: "Ana", apellido: "Paz", email: "ana@correo.example" };
const buyer = { ...ana, emailEcommerce: "ana@correo.example" };

beforeEach(() => {
  localStorage.clear();
  vi.mocked(navigate).mockClear();
  store.dispatch(sessionEnded());
});

test.each([
  { link: "/validate-email?status=OK", user: null, mode: null, sheet: "EmailSuccess" },
  { link: "/validate-email?status=EXPIRED", user: null, mode: null, sheet: "EmailExpired" },
  { link: "/validate-email?status=ok", user: null, mode: null, sheet: "Email" },
  { link: "/validate-email?status=constructor", user: null, mode: null, sheet: "Email" },
  { link: "/validate-email?status=", user: null, mode: "profile", sheet: undefined },
  { link: "/validate-email?status=%", user: null, mode: "profile", sheet: undefined },
  { link: "/mis-cupones?status=OK", user: buyer, mode: null, sheet: undefined },
  { link: "/validate-email?status=OK", user: buyer, mode: null, shop: true },
  { link: "/validate-email?status=ERROR", user: buyer, mode: "full", shop: true },
  { link: "/validate-email?status=OK", user: buyer, mode: "profile", sheet: "EmailSuccess" },
  { link: "/validate-email?status=INVALID", user: ana, mode: "full", sheet: "Error" },
])("$link in the flow $mode", async ({ link, user, mode, sheet, shop }) => {
  vi.spyOn(console, "error").mockImplementation(() => {});
  if (mode) localStorage.setItem("EcommerceFlowMode", JSON.stringify(mode));
  store.dispatch(setUser(user));
  await store.dispatch(followValidationLink(`https://app.norvale.example${link}`));

  const { navigateToScreen, flowMode } = store.getState().ecommerce;
  expect(navigateToScreen).toBe(sheet);
  expect(flowMode).toBe((sheet || shop) && mode ? mode : "full");
  expect(vi.mocked(navigate).mock.calls).toEqual(shop ? [["Commerce"]] : []);
});
