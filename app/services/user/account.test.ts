import { expect, test, vi } from "vitest";
import { calls } from "../../../sandbox/control";
import { people } from "../../../sandbox/people";
import { startLogic } from "../../../tests/shared/unitSandbox";

test("the last connection and the end of an account are told in the user's name", async () => {
  await startLogic();
  const { AuthApi } = await import("@/services/auth/AuthApi");
  const { setLastConnection, deleteAccount } = await import("@/services/user/account");
  vi.spyOn(console, "error").mockImplementation(() => {});

  await setLastConnection(28333444);
  expect(await deleteAccount({ phoneNumber: 3515550177 })).toBe(false);
  expect(calls()).toEqual([]);

  await new AuthApi().login({ dni: 28333444, password: "Prueba123", mail: "" });
  await setLastConnection(28333444);
  expect(calls().at(-1)).toMatchObject({
    path: "/backend/app/users/updateLastConnection/28333444",
    status: 200,
  });
  await setLastConnection("../deleteAccount");
  expect(calls().at(-1)).toMatchObject({ status: 401 });

  expect(await deleteAccount({ phoneNumber: 1 })).toBe(false);
  expect(await deleteAccount({ phoneNumber: 3515550177 })).toBe(true);
  expect(people().some(({ user }) => user.dni === 28333444)).toBe(false);
});
