import {
  type Ref,
  startTransition,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from "react";
import { fillSlots, type Named, nextRange, type RowRange } from "@/platform/longList/rowRange";
import type { LongListProps } from "@/platform/longList/types";

/** The height of a row that has never been drawn. */
const GUESS = 160;

/** `above` and `below` are the room of the rows that are not drawn. */
type Drawn = RowRange & { above: number; below: number; slots: (Named | undefined)[] };
const AT_FIRST: Drawn = { first: 0, end: 4, above: 0, below: 0, slots: [] };

export type RowStackRef = { follow(): void; height(): number };

type Props<Item> = Pick<
  LongListProps<Item>,
  "data" | "keyExtractor" | "getItemType" | "renderItem"
> & {
  ref: Ref<RowStackRef>;
  /** The element that scrolls. */
  frame: () => HTMLElement | undefined;
};

/** The rows near the screen. The browser stacks them itself, and React draws them between frames. */
export function RowStack<Item>(props: Props<Item>) {
  const { ref, frame, data, keyExtractor, getItemType, renderItem } = props;
  const stack = useRef<HTMLDivElement>(null);
  const [drawn, setDrawn] = useState(AT_FIRST);
  const [measured] = useState(() => new Map<string, number>());
  const rows = data.map((item, index) => ({
    item,
    index,
    key: keyExtractor(item),
    type: getItemType?.(item),
  }));
  const types = rows.map(({ type }) => type);
  const slots = fillSlots(drawn.slots, rows.slice(drawn.first, drawn.end));
  const allHeights = () => rows.map(({ key }) => measured.get(key) ?? GUESS);

  function follow() {
    const screen = frame()?.getBoundingClientRect();
    // A screen that is covered by another has no size.
    if (!screen?.height || !stack.current) return;
    const top = screen.top - stack.current.getBoundingClientRect().top;
    const heights = allHeights();
    const { first, end, hasGap } = nextRange(drawn, { heights, types }, top, top + screen.height);
    const above = sum(heights.slice(0, first));
    const below = sum(heights.slice(end));
    const hasSameRows = first === drawn.first && end === drawn.end;
    if (hasSameRows && above === drawn.above && below === drawn.below) return;
    const draw = () => setDrawn({ first, end, above, below, slots });
    if (hasGap) draw();
    else startTransition(draw);
  }

  useImperativeHandle(ref, () => ({ follow, height: () => sum(allHeights()) }));

  // Rows are measured once the browser has laid them out anyway.
  const onLaidOut = useEffectEvent((boxes: ResizeObserverEntry[]) => {
    for (const { target, contentRect } of boxes) {
      const key = target.getAttribute("data-row");
      if (key !== null && contentRect.width > 0) measured.set(key, contentRect.height);
    }
    follow();
  });
  // A new observer reports each of its boxes, also a slot whose new row is as tall as the last.
  useEffect(() => {
    const observer = new ResizeObserver((boxes) => onLaidOut(boxes));
    for (const box of [frame(), ...Array.from(stack.current?.children ?? [])]) {
      if (box) observer.observe(box);
    }
    return () => observer.disconnect();
  });

  return (
    <div ref={stack} style={{ ...STACK, paddingTop: drawn.above, paddingBottom: drawn.below }}>
      {slots.map(
        (row, slot) =>
          row && (
            // biome-ignore lint/suspicious/noArrayIndexKey: a slot is handed one item after another
            <div key={slot} data-row={row.key} style={{ ...ROW, order: row.index }}>
              <Row item={row.item} renderItem={renderItem} />
            </div>
          ),
      )}
    </div>
  );
}

/** A component of its own, so that a new row redraws none of the others. */
function Row<Item>({ item, renderItem }: Pick<Props<Item>, "renderItem"> & { item: Item }) {
  const row = renderItem({ item });
  return <>{row}</>;
}

const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);

const COLUMN = { display: "flex", flexDirection: "column" } as const;
// The keyboard and screen readers follow the order on the screen, not that of the slots.
const STACK = { ...COLUMN, readingFlow: "flex-visual", overflowAnchor: "none" } as const;
// Told that nothing sticks out, a browser lays out and paints only the row that has changed.
const ROW = { ...COLUMN, contain: "content" } as const;
