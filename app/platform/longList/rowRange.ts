/** The rows from `first` up to, but without, `end`. */
export type RowRange = { first: number; end: number };

type Rows = {
  heights: number[];
  types: (string | undefined)[];
  /** How far beyond each edge of the screen rows are kept ready. */
  margin: number;
};

/**
 * The rows to draw next, for a screen from `top` to `bottom`. A gap on the screen is filled at
 * once. Otherwise at most one row is added, to keep frames short. If a row of the same type lies
 * beyond the opposite margin, the rows up to that one are dropped.
 */
export function nextRange(drawn: RowRange, rows: Rows, top: number, bottom: number) {
  const { heights, types, margin } = rows;
  const seen = rowsBetween(heights, top, bottom);
  if (seen.first < drawn.first || seen.end > drawn.end) {
    const count = Math.max(drawn.end - drawn.first, seen.end - seen.first);
    const first = seen.first < drawn.first ? seen.first : seen.end - count;
    return { first, end: first + count, hasGap: true };
  }
  const wanted = rowsBetween(heights, top - margin, bottom + margin);
  let { first, end } = drawn;
  if (wanted.end > end) {
    first += types.slice(first, wanted.first).indexOf(types[end]) + 1;
    end++;
  } else if (wanted.first < first) {
    first--;
    end -= types.slice(wanted.end, end).reverse().indexOf(types[first]) + 1;
  }
  return { first, end, hasGap: false };
}

function rowsBetween(heights: number[], top: number, bottom: number): RowRange {
  const range = { first: 0, end: 0 };
  let y = 0;
  for (const height of heights) {
    if (y >= bottom) break;
    y += height;
    range.end++;
    if (y <= top) range.first++;
  }
  return range;
}

export type Named = { key: string; type?: string };

/** Rows keep their slots. A new row takes the slot of a removed row of the same type. */
export function fillSlots<Row extends Named>(before: (Named | undefined)[], rows: Row[]) {
  const slots = before.map((slot) => rows.find(({ key }) => key === slot?.key));
  for (const row of rows.filter((one) => !slots.includes(one))) {
    const left = before.findIndex((slot, place) => slot && slot.type === row.type && !slots[place]);
    const free = left >= 0 ? left : slots.findIndex((slot, place) => !slot && !before[place]);
    slots[free >= 0 ? free : slots.length] = row;
  }
  return slots;
}

/** Makes keys unique: a promotion may split a product over several rows of the cart. */
export function distinctKeys(keys: string[]): string[] {
  const counts = new Map<string, number>();
  return keys.map((key) => {
    const count = (counts.get(key) ?? 0) + 1;
    counts.set(key, count);
    return count === 1 ? key : `${key} (${count})`;
  });
}
