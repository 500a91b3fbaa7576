import { expect, test, vi } from "vitest";
import { calls, type Mishap, next } from "../../../sandbox/control";
import { startLogic } from "../../../tests/shared/unitSandbox";

const TOKEN_CALL = "POST /commerce/v2/customer/auth/token";

async function startTokens() {
  const store = await startLogic();
  const { ensureMiddlewareAccessToken } = await import("@/store/session/middlewareToken");
  return { ensureMiddlewareAccessToken, state: () => store.getState().ecommerceMiddlewareAuth };
}

const inSeconds = (seconds: number) => new Date(Date.now() + seconds * 1000).toISOString();

test.each([
  ["with more than a minute left is kept", { expiresAt: inSeconds(300) }, 1],
  ["with less than a minute left is renewed", { expiresAt: inSeconds(59) }, 2],
  [
    "whose date has passed is renewed, whatever its life",
    { expiresAt: inSeconds(-5), expiresIn: 600 },
    2,
  ],
  ["without a readable date lives as long as told", { expiresAt: "mañana", expiresIn: 50 }, 2],
  ["without any expiry lives a day", {}, 1],
  ["with a life of nothing lives a day", { expiresIn: 0 }, 1],
])("a token %s", async (_, expiry, requests) => {
  const { ensureMiddlewareAccessToken } = await startTokens();
  next({ match: TOKEN_CALL, times: "always", body: { accessToken: "app-token", ...expiry } });
  expect(await ensureMiddlewareAccessToken()).toBe("app-token");
  expect(await ensureMiddlewareAccessToken()).toBe("app-token");
  expect(calls()).toHaveLength(requests);
});

test.each<[string, Mishap, unknown]>([
  ["a refusal with its reason", { status: 403, body: "blocked" }, '"blocked"'],
  ["a refusal without a word", { status: 503, body: undefined }, "HTTP 503"],
  ["an unreadable answer", { unreadable: true }, expect.any(String)],
  ["a cut connection", { cut: true }, expect.any(String)],
])("after %s the next call tries again", async (_, fault, error) => {
  const { ensureMiddlewareAccessToken, state } = await startTokens();
  next({ match: TOKEN_CALL, times: 1, ...fault });
  expect(await ensureMiddlewareAccessToken()).toBeNull();
  expect(state()).toMatchObject({ status: "error", error, accessToken: null });

  expect(await ensureMiddlewareAccessToken()).toEqual(expect.any(String));
  expect(state()).toMatchObject({ status: "idle", error: null });
});

test("an app built without credentials asks for nothing", async () => {
  vi.stubEnv("EXPO_PUBLIC_CUSTOMER_SERVICE_AUTH_CLIENT_SECRET", " ");
  const { ensureMiddlewareAccessToken, state } = await startTokens();
  expect(await ensureMiddlewareAccessToken()).toBeNull();
  expect(state().error).toBe("Missing customer service credentials");
  expect(calls()).toEqual([]);
});
