import { expect, test } from "vitest";
import { safeAreaEdges } from "@/components/kit/safeAreaEdges";

const OUTSIDE = undefined;

test.each([
  ["outside any navigator", OUTSIDE, { bottomOnly: true }, ["top", "left", "right", "bottom"]],
  ["without a header", 0, {}, ["top", "left", "right", "bottom"]],
  ["under a header", 64, {}, ["left", "right", "bottom"]],
  ["for the bottom only", 0, { bottomOnly: true }, ["bottom"]],
  ["for both choices", 0, { bottomOnly: true, disableVertical: true }, ["left", "right"]],
])("a safe area %s", (_, headerHeight, choice, edges) => {
  expect(safeAreaEdges(headerHeight, choice)).toEqual(edges);
});
