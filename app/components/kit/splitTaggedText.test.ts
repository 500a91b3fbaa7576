import { expect, it } from "vitest";
import { splitTaggedText } from "@/components/kit/splitTaggedText";
import { translate } from "@/texts/translate";

function runs(text: string, ...tags: string[]) {
  return splitTaggedText(text, tags).map(({ tag, text }) => (tag ? `${tag}:${text}` : text));
}

it.each([
  [
    "Podés comprar <custom>Hogar y Electro.</custom>",
    ["Podés comprar ", "custom:Hogar y Electro."],
  ],
  ["<custom>a</custom>y<custom>b</custom>", ["custom:a", "y", "custom:b"]],
  ["uno <custom>dos\ntres</custom>", ["uno <custom>dos\ntres</custom>"]],
  ["uno <custom>dos <custom>tres</custom>", ["uno ", "custom:dos <custom>tres"]],
  ["uno <custom>dos", ["uno <custom>dos"]],
  ["", []],
])("splits %j at its marked runs", (text, expected) => {
  expect(runs(text, "custom")).toEqual(expected);
});

it("ends a run at the closing marker of any tag and leaves unknown tags alone", () => {
  expect(runs("<customLink>acá</custom> y <b>allá</b>", "custom", "customLink")).toEqual([
    "customLink:acá",
    " y <b>allá</b>",
  ]);
});

it("splits the return policy into its bold runs and its link", () => {
  const marked = splitTaggedText(translate("pdp.returnPolicyModalText"), ["custom", "customLink"])
    .filter(({ tag }) => tag)
    .map(({ tag, text }) => [tag, text]);
  expect(marked).toEqual([
    ["custom", "productos no alimenticios"],
    ["customLink", "acá"],
    ["custom", "productos alimenticios"],
  ]);
});
