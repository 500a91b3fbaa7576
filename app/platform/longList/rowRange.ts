/** The rows from `first` up to, but without, `end`. */
export type RowRange = { first: number; end: number };

/** How far beyond each edge of the screen rows are kept ready. */
const MARGIN = 450;

/**
 * The rows to draw next for a screen that shows `top` to `bottom`. They move on by one, so that no
 * frame has much to do, unless that would leave a gap on the screen.
 */
export function nextRange(drawn: RowRange, heights: number[], top: number, bottom: number) {
  const seen = rowsBetween(heights, top, bottom);
  const wanted = rowsBetween(heights, top - MARGIN, bottom + MARGIN);
  const hasGap = seen.first < drawn.first || seen.end > drawn.end;
  let { first, end } = drawn;
  if (wanted.end > end) {
    end = Math.max(end + 1, seen.end);
    first = Math.max(first, Math.min(first + end - drawn.end, hasGap ? seen.first : wanted.first));
  } else if (wanted.first < first) {
    first = Math.min(first - 1, seen.first);
    end = Math.min(end, Math.max(end + first - drawn.first, hasGap ? seen.end : wanted.end));
  }
  return { first: Math.min(first, seen.first), end, hasGap };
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

/** Which key each slot holds: a key that stays keeps its slot, a new one takes a free slot. */
export function fillSlots(slots: (string | undefined)[], keys: string[]) {
  const fresh = keys.filter((key) => !slots.includes(key));
  const refilled = slots.map((key) =>
    key !== undefined && keys.includes(key) ? key : fresh.shift(),
  );
  return [...refilled, ...fresh];
}
