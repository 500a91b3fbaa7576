import { expect, it } from "vitest";
import { distinctKeys, fillSlots, nextRange } from "@/platform/longList/rowRange";

const ROW = 150;
const SCREEN = 600;

it.each([
  // what, rows, top of the screen, drawn, next, whether the screen had a gap
  ["grows by one after opening", 100, 0, [0, 4], [0, 5], false],
  ["rests once the margin is drawn", 100, 0, [0, 7], [0, 7], false],
  ["slides down by one", 100, 1800, [7, 17], [8, 18], false],
  ["slides up by one", 100, 1200, [7, 17], [6, 16], false],
  ["follows a jump down at once", 100, 9000, [0, 10], [54, 64], true],
  ["follows a jump up at once", 100, 0, [54, 64], [0, 10], true],
  ["ends with the last row", 12, 1200, [2, 12], [2, 12], false],
  ["comes back when the list has shrunk", 3, 0, [54, 64], [0, 10], true],
] as const)("%s", (_, rows, top, [first, end], next, hasGap) => {
  const range = nextRange(
    { first, end },
    { heights: Array(rows).fill(ROW), types: Array(rows).fill("line"), margin: 3 * ROW },
    top,
    top + SCREEN,
  );
  expect(range).toEqual({ first: next[0], end: next[1], hasGap });
});

it("lets no line go for a heading, which could not take its slot", () => {
  const types = Array.from({ length: 30 }, (_, index) => (index === 17 ? "heading" : "line"));
  const rows = { heights: types.map(() => ROW), types, margin: 3 * ROW };
  const range = nextRange({ first: 7, end: 17 }, rows, 1800, 1800 + SCREEN);
  expect(range).toMatchObject({ first: 7, end: 18 });
});

it.each([
  // Capitals stand for headings, "-" for an empty slot.
  ["abc", "bcde", "dbce"],
  ["abc", "ac", "a-c"],
  ["Abc", "cd", "-dc"],
  ["-bc", "cD", "D-c"],
])("the slots %s take the rows %s as %s", (before, rows, after) => {
  const row = (key: string) => ({ key, type: key < "a" ? "heading" : "line" });
  const slots = [...before].map((key) => (key === "-" ? undefined : row(key)));
  const filled = fillSlots(slots, [...rows].map(row));
  expect(filled.map((slot) => slot?.key ?? "-").join("")).toBe(after);
});

it("gives every row a key of its own", () => {
  const keys = ["a", "b", "a", "", "a", ""];
  expect(distinctKeys(keys)).toEqual(["a", "b", "a (2)", "", "a (3)", " (2)"]);
});
