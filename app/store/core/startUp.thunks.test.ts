import { beforeEach, expect, test } from "vitest";
import { restoreUser } from "@/store/core/startUp.thunks";
import { sessionEnded } from "@/store/sessionEnded";
import { store } from "@/store/store";

const ana = { id: 1, dni: 30111222, nombre: "Ana", apellido: "Paz", email: "ana@correo.example" };

beforeEach(() => {
  localStorage.clear();
  store.dispatch(sessionEnded());
});

test.each([
  [null, false],
  ['{"dni":30111222', false],
  ['{"nombre":"Ana"}', false],
  ['"30111222"', false],
  [JSON.stringify(ana), true],
])("the stored user %s comes back: %s", async (stored, comesBack) => {
  if (stored) localStorage.setItem("UserStorage", stored);
  expect(await store.dispatch(restoreUser())).toBe(comesBack);
  expect(store.getState().user.user).toEqual(comesBack ? ana : null);
});
