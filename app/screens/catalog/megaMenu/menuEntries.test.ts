import { expect, test } from "vitest";
import { departmentOf, removeEmojis } from "@/screens/catalog/megaMenu/menuEntries";
import { readMegaMenu } from "@/services/catalog/readAnswers";

test.each([
  ["Bebidas 🍷", "Bebidas"],
  ["❤️ 👨‍👩‍👧", ""],
  ["Niños y bebés", "Niños y bebés"],
  ["Frutas – Verduras", "Frutas  Verduras"],
])("%s is labelled %j", (name, label) => expect(removeEmojis(name)).toBe(label));

test.each([
  [{ clusterId: 7, categoryPath: "a/b" }, { categoryPath: "a" }, { value: "7", isClusterId: true }],
  [{ categoryPath: "a/b" }, { categoryPath: "a", clusterId: "7" }, ["a", "a/b"]],
  [{ categoryPath: "a/b" }, {}, "a/b"],
  [{}, { categoryPath: "a" }, undefined],
])("the tile %j under %j leads to %j", (tile, menu, department) => {
  const { menus } = readMegaMenu({ menus: [{ ...menu, menus: [tile] }] });
  const found = menus.flatMap((parent) => parent.menus.map((entry) => departmentOf(entry, parent)));
  expect(found).toEqual([department]);
});
