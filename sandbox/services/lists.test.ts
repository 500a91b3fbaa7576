// @vitest-environment node
import { afterAll, beforeAll, beforeEach, expect, test } from "vitest";
import { reset } from "../control";
import type { Write } from "../lists/documents";
import { giveList, type List } from "../lists/lists";
import { startSandbox } from "../server";
import { issueToken } from "../tokens";

const ADMIN = { dni: "30111222", id: 10417 };
const MEMBER = { dni: "25666777", id: 11230 };
const STRANGER = { dni: "28333444", id: 10852 };

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
let list: List;

beforeAll(async () => {
  sandbox = await startSandbox({ port: 0 });
});
beforeEach(() => {
  reset();
  list = giveList({ name: "Súper", dnis: [ADMIN.dni, MEMBER.dni], items: ["Pan", "Leche"] });
});
afterAll(() => sandbox.close());

function call(who: { dni: string }, method: string, path: string, body?: object) {
  return fetch(sandbox.address + path.replace("LIST", list.id), {
    method,
    headers: {
      authorization: `Bearer ${issueToken("id", who.dni, 60)}`,
      "content-type": "application/json",
    },
    body: body && JSON.stringify(body).replaceAll("LIST", list.id),
  });
}

const commit = (who: { dni: string }, ...writes: Write[]) =>
  call(who, "POST", "/documents/commit", { writes });

const ITEMS = "shoppingLists/LIST/products";
const OF_ADMIN = `${ITEMS}/00000`;
const OF_MEMBER = `${ITEMS}/00001`;

const rename: Write = { op: "update", path: "shoppingLists/LIST", fields: { name: "Otra" } };
const tick: Write = { op: "update", path: OF_ADMIN, fields: { state: "completed" } };
const addAs = (userId: number): Write => ({ op: "add", path: ITEMS, id: "a", fields: { userId } });

test.each<[string, typeof ADMIN, Write, number]>([
  ["the administrator renames", ADMIN, rename, 200],
  ["a member renames", MEMBER, rename, 403],
  ["a member ticks", MEMBER, tick, 200],
  ["a stranger ticks", STRANGER, tick, 403],
  ["a member deletes her item", MEMBER, { op: "delete", path: OF_MEMBER }, 200],
  ["a member deletes another's", MEMBER, { op: "delete", path: OF_ADMIN }, 403],
  ["the administrator deletes another's", ADMIN, { op: "delete", path: OF_MEMBER }, 200],
  ["a member claims another's", MEMBER, { ...tick, fields: { userId: MEMBER.id } }, 403],
  ["a member adds in another's name", MEMBER, addAs(ADMIN.id), 403],
  ["a member deletes the list", MEMBER, { op: "delete", path: "shoppingLists/LIST" }, 403],
  ["a member ticks what is gone", MEMBER, { ...tick, path: `${ITEMS}/gone` }, 404],
])("%s", async (_, who, write, status) => {
  expect((await commit(who, write)).status).toBe(status);
});

test("a batch with one forbidden write changes nothing", async () => {
  await commit(MEMBER, { op: "delete", path: OF_MEMBER }, { op: "delete", path: OF_ADMIN });
  expect(list.items.size).toBe(2);
});

test("an add that is sent again adds once, and replaces nobody's item", async () => {
  await commit(MEMBER, addAs(MEMBER.id));
  await commit(MEMBER, addAs(MEMBER.id), { ...addAs(MEMBER.id), id: "00000" });
  const creators = [...list.items.values()].map(({ userId }) => userId);
  expect(creators).toEqual([ADMIN.id, MEMBER.id, MEMBER.id]);
});

test("only the administrator invites and removes, and an invitation opens nothing yet", async () => {
  const invite = `/backend/app/list/add-person/LIST/${STRANGER.id}`;
  expect((await call(MEMBER, "POST", invite)).status).toBe(403);
  expect((await call(ADMIN, "POST", invite)).status).toBe(200);
  expect((await call(STRANGER, "GET", `/documents/read?path=${ITEMS}`)).status).toBe(403);
  const remove = `/backend/app/list/member/LIST/${STRANGER.id}`;
  expect((await call(MEMBER, "DELETE", remove)).status).toBe(403);
});

test("a member who is removed hears no more", async () => {
  const stream = await call(MEMBER, "GET", `/documents/listen?path=${ITEMS}`);
  await call(ADMIN, "DELETE", `/backend/app/list/member/LIST/${MEMBER.id}`);
  await commit(ADMIN, tick);
  expect((await stream.text()).trim().split("\n")).toHaveLength(1);
});
