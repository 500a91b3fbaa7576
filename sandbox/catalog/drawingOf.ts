import { looks } from "../pictures/looks";
import { packs } from "../pictures/packs";
import type { Drawing } from "../pictures/types";
import { brands } from "./brands";
import { colorOf } from "./colors";
import type { Row } from "./rows";

const isIn = <Table extends object>(table: Table, key: PropertyKey): key is keyof Table =>
  key in table;

const optional = (name?: string) => (name ? colorOf(name) : undefined);

/** `color` is the SKU's colour or model, if it has one. */
export function drawingOf(row: Row, color?: string): Drawing | undefined {
  const { pack, brand, title, size, options } = row;
  if (!row.motif) return undefined;
  const style = brands[brand];
  if (!style) throw new Error(`The catalogue names the unknown brand "${brand}"`);
  if (pack !== "-" && !isIn(packs, pack)) throw new Error(`There is no pack "${pack}"`);

  const [face, ownLook, ownMain, ownSecond] = style;
  const [main, second] = (color ?? options.tint ?? "").split(",");
  const [motif = "", count = 1] = row.motif.split(" ");
  const look = options.look ?? "";
  return {
    pack: isIn(packs, pack) ? pack : undefined,
    brand,
    name: title,
    size,
    face,
    look: isIn(looks, look) ? look : ownLook,
    colors: [colorOf(main || ownMain), colorOf(second ?? ownSecond)],
    motif,
    count: Number(count),
    inside: optional(options.in),
    cap: optional(options.cap),
    dye: optional(options.dye ?? (pack === "-" ? color : undefined)),
    excess: options.excess ? options.excess.split(",") : [],
    food: options.food?.split(",").map(Number),
  };
}
