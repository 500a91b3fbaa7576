import { expect } from "vitest";
import { MARIANA, PASSWORD } from "./signIn";
import { startLogic } from "./unitSandbox";

export async function startShopLogic() {
  const store = await startLogic();
  const { login } = await import("@/store/core/login.thunks");
  await store.dispatch(login({ dni: MARIANA, password: PASSWORD }));
  await expect.poll(() => store.getState().ecommerceLogin.data, { timeout: 15_000 }).toBeTruthy();
  return store;
}
