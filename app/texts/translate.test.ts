import { readdirSync } from "node:fs";
import { describe, expect, test } from "vitest";
import { areas } from "./es";
import { translate } from "./translate";

describe("translate", () => {
  test("puts the values in the place of their names, as they are", () => {
    expect(translate("price.priceFormat", { price: "1.234,50" })).toBe("$1.234,50");
    expect(translate("pricedList.header.products", { count: 0, plural: "s" })).toBe("0 productos");
    expect(translate("customHeader.greetingsUser", { userName: "$& {{x}}" })).toBe(
      "¡Hola $& {{x}}!",
    );
  });

  test("shows nothing for a missing value and the key itself for an unknown key", () => {
    expect(translate("customHeader.greetingsUser")).toBe("¡Hola !");
    expect(translate("welcomeScreen.header")).toBe("");
    // @ts-expect-error an unknown key does not compile
    expect(translate("welcomeScreen.nothing")).toBe("welcomeScreen.nothing");
  });
});

describe("the Spanish texts", () => {
  const es: Record<string, string> = Object.assign({}, ...areas.map((area) => area()));

  test("hold only whole placeholders and whole markup runs on one line", () => {
    const whole = /\{\{[\w.]+\}\}|<(custom|customLink)>[^<\n]+<\/\1>/g;
    const broken = Object.entries(es).filter(([, text]) =>
      /\{\{|\}\}|<\/?custom/.test(text.replace(whole, "")),
    );
    expect(broken).toEqual([]);
  });

  test("have no key in two areas", async () => {
    const files = readdirSync("app/texts/es").filter((file) => !/^(index|sites)\./.test(file));
    const tables = await Promise.all(files.map((file) => import(`./es/${file.slice(0, -3)}.ts`)));
    const keys = tables.flatMap((table) => Object.keys(Object.assign({}, ...Object.values(table))));
    expect(keys.filter((key, index) => keys.indexOf(key) !== index)).toEqual([]);
    expect(keys).toHaveLength(Object.keys(es).length);
  });
});
